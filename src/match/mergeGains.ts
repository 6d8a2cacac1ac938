import { mergeList, mergeCount } from '../core';
import type { Supporter } from '../protocol';

/** What a play has counted, for the sides and for each player. */
interface Counted {
  homePossession: number;
  awayPossession: number;
  homePlayers: Supporter[];
  awayPlayers: Supporter[];
}

/** The players of an answer, with the gains that came while it was on its way. */
export const mergePlayers = <Player extends Supporter>(
  players: readonly Player[],
  asked: readonly Player[],
  now: readonly Player[],
) =>
  mergeList(
    players,
    asked,
    now,
    ({ user }) => user.id,
    (player, before, { possession }) => ({
      ...player,
      possession: mergeCount(player.possession, before?.possession ?? 0, possession),
    }),
  );

/** The same for a whole play. */
export const mergeGains = <Play extends Counted>(play: Play, asked: Counted, now: Counted): Play => ({
  ...play,
  homePossession: mergeCount(play.homePossession, asked.homePossession, now.homePossession),
  awayPossession: mergeCount(play.awayPossession, asked.awayPossession, now.awayPossession),
  homePlayers: mergePlayers(play.homePlayers, asked.homePlayers, now.homePlayers),
  awayPlayers: mergePlayers(play.awayPlayers, asked.awayPlayers, now.awayPlayers),
});
