import type { PlayPlayer } from '../../protocol';

/**
 * The chance in percent that a throw of the leading side scores: from 40 with equal possession to 60 when the other side has
 * none.
 */
export const throwChance = (home: number, away: number) =>
  Math.round(40 + (home + away > 0 ? (20 * Math.abs(home - away)) / (home + away) : 0));

interface Shares {
  /** The throws of the player who is flagged as the main one. */
  main: number;
  other: number;
}

/** Divides a play's throws between the one or two main players of a side. */
export const throwShares = (players: readonly PlayPlayer[], throws: number): Shares => {
  if (players.length < 2) return { main: throws, other: throws };
  const total = players.reduce((sum, { possession }) => sum + possession, 0);
  const possessionOf = (isMain: boolean) =>
    players.find(({ isMainPlayer }) => isMainPlayer === isMain)?.possession ?? 0;
  if (throws === 0 || total === 0) return { main: Math.ceil(throws / 2), other: Math.floor(throws / 2) };
  const leastFor = (possession: number) => (possession > 0 ? 1 : 0);
  const provisional = Math.max(leastFor(possessionOf(true)), Math.round((throws * possessionOf(true)) / total));
  const other = Math.max(throws - provisional, leastFor(possessionOf(false)));
  return { main: throws - other, other };
};
