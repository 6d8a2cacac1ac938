import { withHeard } from '../core';
import type { Supporter } from '../protocol';

/** What a play has counted, for the sides and for each player. */
interface Counted {
  homePossession: number;
  awayPossession: number;
  homePlayers: Supporter[];
  awayPlayers: Supporter[];
}

const possessionOf = (players: readonly Supporter[], userId: number) =>
  players.find(({ user }) => user.id === userId)?.possession ?? 0;

/** Each player with what was heard of him since; who has come since then stays. */
export const withHeardPlayers = <Player extends Supporter>(
  players: readonly Player[],
  asked: readonly Player[],
  now: readonly Player[],
): Player[] => [
  ...players.map((player) => {
    const { id } = player.user;
    const possession = withHeard(player.possession, possessionOf(asked, id), possessionOf(now, id));
    return possession === player.possession ? player : { ...player, possession };
  }),
  ...now.filter(({ user }) => ![...players, ...asked].some((player) => player.user.id === user.id)),
];

/** A play of an answer, which may lack what was heard since it was asked for. */
export const withHeardGains = <Play extends Counted>(play: Play, asked: Counted, now: Counted): Play => ({
  ...play,
  homePossession: withHeard(play.homePossession, asked.homePossession, now.homePossession),
  awayPossession: withHeard(play.awayPossession, asked.awayPossession, now.awayPossession),
  homePlayers: withHeardPlayers(play.homePlayers, asked.homePlayers, now.homePlayers),
  awayPlayers: withHeardPlayers(play.awayPlayers, asked.awayPlayers, now.awayPlayers),
});
