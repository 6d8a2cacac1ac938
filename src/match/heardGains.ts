import type { Supporter } from '../protocol';

interface Possession {
  homePossession: number;
  awayPossession: number;
  homePlayers: Supporter[];
  awayPlayers: Supporter[];
}

/** Each player with the more of two possessions; who is in one list only stays. */
export const withMorePossession = <Player extends Supporter>(players: Player[], known: readonly Player[]): Player[] => [
  ...players.map((player) => {
    const possession = known.find(({ user }) => user.id === player.user.id)?.possession ?? 0;
    return possession > player.possession ? { ...player, possession } : player;
  }),
  ...known.filter(({ user }) => !players.some((player) => player.user.id === user.id)),
];

/**
 * A play of an answer, which may lack what was heard while it was on its way. Nobody ever loses possession, so the larger
 * number is the newer one.
 */
export const withHeardGains = <Play extends Possession>(play: Play, shown: Possession): Play => ({
  ...play,
  homePossession: Math.max(play.homePossession, shown.homePossession),
  awayPossession: Math.max(play.awayPossession, shown.awayPossession),
  homePlayers: withMorePossession(play.homePlayers, shown.homePlayers),
  awayPlayers: withMorePossession(play.awayPlayers, shown.awayPlayers),
});
