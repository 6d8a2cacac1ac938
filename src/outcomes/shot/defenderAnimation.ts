import type { PictureName } from '../../core';
import { builtOnce, easeIn, easeInOut, easeOut, even, imageLayer, keys, lottieDocument } from '../../ui';
import { SHOT_FRAME_RATE } from './pace';
import { SHIELD_X } from './shields';
import type { Spot } from './spots';

/** The frames at which the defender steps back, jumps to a spot, reaches it, falls and lands. */
const DROPS = 6;
const LEAPS = 11;
const REACHES = 19;
const FALLS = 34;
const LANDS = 42;
export const DEFENDER_FRAMES = [0, 59] as const;

type Pose = readonly [from: number, picture: PictureName];

const DROPPING: readonly Pose[] = [
  [0, 'defender_guards'],
  [3, 'defender_dips'],
  [DROPS, 'defender_crouches'],
];
const LEAPING_ASIDE: readonly Pose[] = [
  [LEAPS, 'defender_springs'],
  [14, 'defender_rises'],
  [17, 'defender_leaps'],
  [28, 'defender_hangs'],
  [FALLS + 2, 'defender_rises'],
  [FALLS + 5, 'defender_springs'],
];
const LEAPING_UP: readonly Pose[] = [
  [LEAPS, 'defender_dips'],
  [14, 'defender_lifts'],
  [17, 'defender_jumps'],
  [FALLS + 2, 'defender_lifts'],
  [FALLS + 5, 'defender_dips'],
];
const AFTER_BLOCK: readonly Pose[] = [
  [LANDS, 'defender_crouches'],
  [49, 'defender_dips'],
  [53, 'defender_flexes'],
  [56, 'defender_triumphs'],
];
const AFTER_SCORE: readonly Pose[] = [
  [LANDS, 'defender_crouches'],
  [48, 'defender_bows'],
  [52, 'defender_sinks'],
];

/** For preloading: browsers would otherwise load each picture when it first appears. */
export const DEFENDER_PICTURES = [DROPPING, LEAPING_ASIDE, LEAPING_UP, AFTER_BLOCK, AFTER_SCORE]
  .flat()
  .map(([, picture]) => picture);

/** All pictures of him have the same size, and are anchored between his feet. */
const FRAME = [629, 910] as const;
const FEET = [314.5, 880, 0];

const MIDDLE = 540;
const WAITING = [MIDDLE, 1324, 0];
const FLOOR = 1380;
const STANDING = [MIDDLE, FLOOR, 0];
/** His height in the jump, and his distance from the shield that he reaches for. */
const HANGING = 1290;
const ASIDE = 250;

const SHADOW = [600, 100] as const;
/** The shadow's anchor: slightly in front of its middle, at the tips of his feet. */
const BETWEEN_FEET = [300, 70, 0];
/** In a jump to the side his legs, and so his shadow, stay behind by this much. */
const BEHIND = 60;

const leapTo = (x: number, y: number) =>
  keys(
    [0, WAITING, easeInOut],
    [DROPS, STANDING],
    [LEAPS, STANDING, easeOut],
    [REACHES, [x, y, 0]],
    [FALLS, [x, y, 0], easeIn],
    [LANDS, STANDING],
  );

export const defenderAnimation = builtOnce((spot: Spot, isScored: boolean) => {
  const stays = spot === 'center';
  // The pictures show a jump to the left; they are mirrored for the right.
  const side = spot === 'right' ? -1 : 1;
  const x = stays ? MIDDLE : SHIELD_X[spot] + side * ASIDE;
  const poses = [...DROPPING, ...(stays ? LEAPING_UP : LEAPING_ASIDE), ...(isScored ? AFTER_SCORE : AFTER_BLOCK)];
  const motion = {
    anchor: FEET,
    position: leapTo(x, HANGING),
    scale: keys([0, even(112, side), easeInOut], [LEAPS, even(100, side)]),
  };
  return lottieDocument({
    name: 'Defender',
    size: [1080, 1920],
    frames: [0, 60],
    rate: SHOT_FRAME_RATE,
    layers: [
      ...poses.map(([from, picture], index) =>
        imageLayer(picture, FRAME, { ...motion, from, to: poses[index + 1]?.[0] }),
      ),
      imageLayer('trophy_shadow', SHADOW, {
        anchor: BETWEEN_FEET,
        position: leapTo(stays ? x : x + side * BEHIND, FLOOR),
      }),
    ],
  });
});
