import { listWithHeard, withHeard } from '../core';
import type { Supporter } from '../protocol';

/** What a play has counted, for the sides and for each player. */
interface Counted {
  homePossession: number;
  awayPossession: number;
  homePlayers: Supporter[];
  awayPlayers: Supporter[];
}

/** Each player with what was heard of him since. */
export const withHeardPlayers = <Player extends Supporter>(
  players: readonly Player[],
  asked: readonly Player[],
  now: readonly Player[],
) =>
  listWithHeard(
    players,
    asked,
    now,
    ({ user }) => user.id,
    (player, before, { possession }) => ({
      ...player,
      possession: withHeard(player.possession, before?.possession ?? 0, possession),
    }),
  );

/** A play of an answer, which may lack what was heard since it was asked for. */
export const withHeardGains = <Play extends Counted>(play: Play, asked: Counted, now: Counted): Play => ({
  ...play,
  homePossession: withHeard(play.homePossession, asked.homePossession, now.homePossession),
  awayPossession: withHeard(play.awayPossession, asked.awayPossession, now.awayPossession),
  homePlayers: withHeardPlayers(play.homePlayers, asked.homePlayers, now.homePlayers),
  awayPlayers: withHeardPlayers(play.awayPlayers, asked.awayPlayers, now.awayPlayers),
});
