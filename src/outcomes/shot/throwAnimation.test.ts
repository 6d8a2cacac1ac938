import type { LottieDocument } from '../../ui';
import { getRemainingShields, guardedSpot, SPOTS } from './spots';
import { BLOCKED_FRAMES, SCORED_FRAMES } from './pace';
import { throwAnimation } from './throwAnimation';
import { throwAnimationSpecialSeason } from './throwAnimationSpecialSeason';

const LEFT = 1;

test.each([
  [true, 0, []],
  [true, 1, ['center']],
  [true, 2, ['center', 'right']],
  [true, 4, ['center']],
  [false, 1, ['left']],
  [false, 2, ['left', 'center']],
  [false, 3, ['left', 'center', 'right']],
])('the shields of a shot to the left fit its result (scored: %s, against %i shields)', (...shot) => {
  const [scored, opponentShields, expected] = shot;
  const shields = getRemainingShields({ scored, opponentShields }, LEFT, true);
  expect(SPOTS.filter((spot) => shields[spot])).toEqual(expected);
});

test.each([true, false])('the opponent jumps to a place that has a shield (scored: %s)', (scored) => {
  for (const opponentShields of [1, 2, 3, 4])
    for (const direction of [1, 2, 3])
      for (const coin of [true, false]) {
        const shields = getRemainingShields({ scored, opponentShields }, direction, coin);
        expect(shields).toHaveProperty(guardedSpot(scored, direction, coin), true);
      }
});

/** The pictures that are visible at some time within these frames. */
const seen = ({ layers }: LottieDocument, [from, to]: readonly [number, number]) =>
  layers
    .filter(({ refId, ip, op }) => refId && ip < to && op > from)
    .map(({ refId }) => refId)
    .sort()
    .join(' ');

const all = { left: true, center: true, right: true };
const some = { left: false, center: true, right: true };
const none = { left: false, center: false, right: false };
const broken = 'broken_shield broken_shield_image';
const three = 'intact_shield intact_shield intact_shield';

test.each([
  [
    'past two shields',
    throwAnimation(some, LEFT, 'shooting_ball'),
    SCORED_FRAMES,
    'ball_image intact_shield intact_shield',
  ],
  ['into one of three', throwAnimation(all, LEFT, 'shooting_ball'), BLOCKED_FRAMES, `ball_image ${broken} ${three}`],
  [
    'into the fourth shield, while the others stay whole',
    throwAnimationSpecialSeason({ ...all, extra: true }, LEFT, 'shooting_ball'),
    BLOCKED_FRAMES,
    `ball_image ${broken} ${three} intact_shield`,
  ],
  [
    'past four shields',
    throwAnimationSpecialSeason({ ...none, extra: true }, LEFT, 'shooting_ball'),
    SCORED_FRAMES,
    'ball_image',
  ],
])('the animation shows one ball that flies %s', (_, document, frames, expected) => {
  expect(seen(document, frames)).toBe(expected);
});
