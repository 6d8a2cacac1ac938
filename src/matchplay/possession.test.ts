import type { PlayPlayer } from '../protocol';
import { getAnimationValue, getHomePossessionRatio, getPossessionRatio } from './possession';
import { throwChance, throwShares } from './score/throwShares';

test.each([
  [0, 0, [51, 49], 50],
  [60, 40, [60, 40], 100],
  [50, 50, [51, 49], 50],
  [502, 498, [51, 49], 86],
  [99, 100, [49, 51], 14],
  [49, 51, [49, 51], 14],
  [245, 755, [25, 76], 0],
])('with possession %i to %i, each team gets its share of the court', (home, away, shares, pan) => {
  expect([getPossessionRatio(home, away), getPossessionRatio(home, away, true)]).toEqual(shares);
  expect(getAnimationValue(getHomePossessionRatio(home, away))).toBe(pan);
});

test.each([
  [3, 1, 50],
  [1, 2, 47],
  [7, 1, 55],
  [1, 0, 60],
  [0, 0, 40],
])('with possession %i to %i, a throw scores in %i percent of cases', (home, away, chance) => {
  expect(throwChance(home, away)).toBe(chance);
});

const user = { id: 1, playerUsername: '', avatar: { type: 'uri', data: '' } } as const;
const players = (main: number, ...others: number[]): PlayPlayer[] => [
  { user, possession: main, isMainPlayer: true },
  ...others.map((possession) => ({ user, possession, isMainPlayer: false })),
];

test.each([
  ['one player takes all', players(0), 7, [7, 7]],
  ['the main player takes most, with most possession', players(90, 10), 5, [4, 1]],
  ['of two players, the other one takes a single throw', players(5, 5), 1, [0, 1]],
  ['a main player without possession takes none', players(0, 30), 6, [0, 6]],
  ['two players without possession share them', players(0, 0), 5, [3, 2]],
  ['nobody takes any, if there are none', players(5, 5), 0, [0, 0]],
])('the throws of a play: %s', (_, side, throws, shares) => {
  const { main, other } = throwShares(side, throws);
  expect([main, other]).toEqual(shares);
});
