import { addLadderPossession } from './ladder';

const ladder = [
  { user: { id: 1 }, possession: 15, position: 1 },
  { user: { id: 2 }, possession: 15, position: 2 },
  { user: { id: 3 }, possession: 10, position: 3 },
];

test.each([
  ['a player who draws level with others stays behind them', 3, 5, [1, 2, 3]],
  ['a player with one point more passes all who are level', 3, 6, [3, 1, 2]],
  ['a player who loses a point falls behind those who were level', 1, -1, [2, 1, 3]],
  ['a player who is not on the ladder changes nothing', 9, 50, [1, 2, 3]],
])('%s', (_, userId, possession, order) => {
  const entries = addLadderPossession([...ladder].reverse(), userId, possession);
  expect(entries.map(({ user }) => user.id)).toEqual(order);
  expect(entries.map(({ position }) => position)).toEqual([1, 2, 3]);
});
