import { addLadderPossession } from './ladder';

const ladder = [
  { user: { id: 1 }, possession: 15, position: 1 },
  { user: { id: 2 }, possession: 15, position: 2 },
  { user: { id: 3 }, possession: 10, position: 3 },
];

test.each([
  ['a tie keeps the order there was', 3, 5, [1, 2, 3]],
  ['one point more goes ahead of all equals', 3, 6, [3, 1, 2]],
  ['a loss lets equals pass', 1, -1, [2, 1, 3]],
  ['a stranger changes nothing', 9, 50, [1, 2, 3]],
])('%s', (_, userId, possession, order) => {
  const entries = addLadderPossession([...ladder].reverse(), userId, possession);
  expect(entries.map(({ user }) => user.id)).toEqual(order);
  expect(entries.map(({ position }) => position)).toEqual([1, 2, 3]);
});
