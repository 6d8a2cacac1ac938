import type { MvpReward } from '../../protocol';
import type { MvpTier } from '../mvpModal.slice';
import { fillOf, markerOf, plaqueShift, setRewardsContainerPointsRange, stepOf } from './tiers';

const ladderOf = (...targets: number[]) =>
  setRewardsContainerPointsRange(
    targets.map((targetPoints, index): MvpReward => {
      const rewardTier = targets[0] === 0 ? index : index + 1;
      return { rewardTier, targetPoints, passRequired: false, collected: false, reward: { type: 'energy', amount: 5 } };
    }),
  );
const whole = ladderOf(...Array.from({ length: 26 }, (_, tier) => 10 * tier));

test('each row of the ladder takes the points up to halfway to the next one', () => {
  expect(whole.map(({ range }) => range.join(' '))).toMatchObject({
    0: '245 255',
    1: '235 245',
    24: '0 15',
    25: '0 0',
  });
  expect(ladderOf(10, 20, 25).map(({ range }) => range)).toEqual([
    [22, 143],
    [15, 23],
    [0, 15],
  ]);
  expect(ladderOf()).toEqual([]);
});

test.each([
  [0, 23],
  [100, 14],
  [240, 0],
  [246, undefined],
  [300, undefined],
])('with %i points the ladder scrolls down by %s rows', (points, step) => {
  expect(stepOf(whole, points)).toBe(step);
});

test('the marker is on a milestone when its points are reached', () => {
  const tier = { range: [15, 143] as [number, number], targetPoints: 25 };
  expect([15, 25, 143].map((points) => markerOf(tier, points))).toEqual([0, 50, 100]);
  expect([0, 255, 259, 300].map((points) => fillOf([255, 260], points))).toEqual([0, 0, 80, 100]);
});

test("the player's plaque moves aside if a milestone is close", () => {
  const shifts = (tier: MvpTier | undefined, points: number[]) =>
    points.map((own) => Math.round(tier ? plaqueShift(tier, own) : NaN));
  expect(shifts(whole[15], [95, 98, 100, 101, 104])).toEqual([0, -4, 0, 7, 0]);
  expect(shifts(whole[24], [0, 1, 5, 9, 10, 11])).toEqual([0, 7, 0, -7, 0, 8]);
});
