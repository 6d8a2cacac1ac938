import type { PictureName } from '../../core';
import type { Id } from '../../protocol';
import { builtOnce, easeIn, easeInOut, easeOut, even, imageLayer, keys, lottieDocument } from '../../ui';
import { SHOT_FRAME_RATE } from './pace';
import { SHIELD_X } from './shields';
import type { Spot } from './spots';

/** The frames at which the defender lowers the arms, jumps to a spot, reaches it, falls and lands. */
const DIPS = 4;
const LEAPS = 11;
const REACHES = 19;
const FALLS = 34;
const LANDS = 42;
export const DEFENDER_FRAMES = [0, 59] as const;

const DEFENDERS = ['adou', 'lind', 'reya'] as const;
export type DefenderName = (typeof DEFENDERS)[number];
/** An opponent has the same face each time. */
export const defenderOf = (opponent: Id = 0): DefenderName => DEFENDERS[opponent % DEFENDERS.length] ?? 'adou';

type Pose = 'guards' | 'dips' | 'springs' | 'rises' | 'leaps' | 'hangs' | 'lifts' | 'jumps';
type Ending = 'bows' | 'sinks' | 'raises' | 'holds';
type Step = readonly [from: number, pose: Pose | Ending];

const LEAPING_ASIDE: readonly Step[] = [
  [LEAPS, 'springs'],
  [14, 'rises'],
  [17, 'leaps'],
  [28, 'hangs'],
  [FALLS + 2, 'rises'],
  [FALLS + 5, 'springs'],
];
const LEAPING_UP: readonly Step[] = [
  [LEAPS + 1, 'lifts'],
  [15, 'jumps'],
  [FALLS + 3, 'lifts'],
];
const BEATEN: readonly Step[] = [
  [LANDS, 'dips'],
  [48, 'bows'],
  [52, 'sinks'],
];
/** By now the blocked ball has left the screen, and is the defender's. */
const PROUD: readonly Step[] = [
  [LANDS, 'dips'],
  [46, 'raises'],
  [50, 'holds'],
];

const stepsOf = (stays: boolean, isScored: boolean): readonly Step[] => [
  [0, 'guards'],
  [DIPS, 'dips'],
  ...(stays ? LEAPING_UP : LEAPING_ASIDE),
  ...(isScored ? BEATEN : PROUD),
];

const pictureOf = (who: DefenderName, pose: Pose | Ending) => `defender_${who}_${pose}` as const;

/** For preloading: browsers would otherwise load each picture when it first appears. */
export const defenderPictures = (who: DefenderName): PictureName[] =>
  [true, false]
    .flatMap((stays) => [true, false].flatMap((isScored) => stepsOf(stays, isScored)))
    .map(([, pose]) => pictureOf(who, pose));

/** All pictures have the same size, and are anchored between the feet. */
const FRAME = [629, 910] as const;
const FEET = [314.5, 880, 0];

const MIDDLE = 540;
const WAITING = [MIDDLE, 1324, 0] as const;
const FLOOR = 1380;
const STANDING = [MIDDLE, FLOOR, 0];
/** The height of the jump, and the distance from the shield that the hand reaches for. */
const HANGING = 1290;
const ASIDE = 250;

const SHADOW = [600, 100] as const;
/** The shadow's anchor: slightly in front of its middle, at the tip of the foot. */
const BELOW_FOOT = [300, 65, 0];
/** In a jump to the side the legs, and so the shadow, stay behind by this much. */
const BEHIND = 60;

/** In percent: close to us until the leap, and again with the ball in hand. */
const CLOSE = 146;
const FAR = 100;
const PROUDLY = 132;

const leapTo = (x: number, y: number) =>
  keys([LEAPS, WAITING, easeOut], [REACHES, [x, y, 0]], [FALLS, [x, y, 0], easeIn], [LANDS, STANDING]);

/** How far each foot is from the middle: while waiting, in the air, and at the end. */
const STRIDE = [250, 80, 175] as const;
/** Under one foot; `side` is -1 for the left one. */
const shadowAt = (x: number, side: 1 | -1) => {
  const [waiting, leaping, standing] = STRIDE.map((far) => side * far) as [number, number, number];
  return imageLayer('trophy_shadow', SHADOW, {
    anchor: BELOW_FOOT,
    scale: even(48),
    position: keys(
      [LEAPS, [MIDDLE + waiting, WAITING[1], 0], easeOut],
      [REACHES, [x + leaping, FLOOR, 0]],
      [FALLS, [x + leaping, FLOOR, 0], easeIn],
      [LANDS, [MIDDLE + standing, FLOOR, 0]],
    ),
  });
};

export const defenderAnimation = builtOnce((who: DefenderName, spot: Spot, isScored: boolean) => {
  const stays = spot === 'center';
  const side = spot === 'right' ? -1 : 1;
  const x = stays ? MIDDLE : SHIELD_X[spot] + side * ASIDE;
  const shadow = stays ? x : x + side * BEHIND;
  const steps = stepsOf(stays, isScored);
  const size = (mirrored: number) =>
    keys(
      [LEAPS, even(CLOSE, mirrored), easeOut],
      [REACHES, even(FAR, mirrored)],
      [LANDS, even(FAR, mirrored), easeInOut],
      [54, even(isScored ? FAR : PROUDLY, mirrored)],
    );
  return lottieDocument({
    name: 'Defender',
    size: [1080, 1920],
    frames: [0, 60],
    rate: SHOT_FRAME_RATE,
    layers: [
      ...steps.map(([from, pose], index) =>
        imageLayer(pictureOf(who, pose), FRAME, {
          anchor: FEET,
          position: leapTo(x, HANGING),
          // The pictures show a leap to the left. Before and after it the light on the face must not change sides.
          scale: size(from >= LEAPS && from < LANDS ? side : 1),
          from,
          to: steps[index + 1]?.[0],
        }),
      ),
      shadowAt(shadow, -1),
      shadowAt(shadow, 1),
    ],
  });
});
