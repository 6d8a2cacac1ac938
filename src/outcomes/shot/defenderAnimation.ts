import type { PictureName } from '../../core';
import type { Id } from '../../protocol';
import { builtOnce, easeIn, easeInOut, easeOut, even, imageLayer, keys, lottieDocument, type Vector } from '../../ui';
import { SHOT_FRAME_RATE } from './pace';
import { SHIELD_X } from './shields';
import type { Spot } from './spots';

/**
 * The frames at which the defender steps into the middle, jumps to a spot, reaches it, falls, lands, jumps for joy, and is at rest.
 * By then the shields behind him have gone. If he is beaten, so has he: nobody stands sadly below the word that tells the result.
 */
const DIPS = 3;
const LEAPS = 11;
const REACHES = 19;
const FALLS = 31;
const LANDS = 39;
const REACTS = 50;
const RESTS = 58;
const FADES = [43, 52] as const;
export const DEFENDER_FRAMES = [0, 59] as const;

const DEFENDERS = ['adou', 'lind', 'ren'] as const;
export type DefenderName = (typeof DEFENDERS)[number];
/** An opponent has the same face each time. */
export const defenderOf = (opponent: Id = 0): DefenderName => DEFENDERS[opponent % DEFENDERS.length] ?? 'adou';

type Pose = 'guards' | 'dips' | 'springs' | 'rises' | 'leaps' | 'hangs' | 'lifts' | 'jumps' | 'raises' | 'exults';
type Step = readonly [from: number, pose: Pose];

const LEAPING_ASIDE: readonly Step[] = [
  [LEAPS, 'springs'],
  [14, 'rises'],
  [17, 'leaps'],
  [21, 'hangs'],
  [FALLS + 2, 'rises'],
  [FALLS + 5, 'springs'],
];
const LEAPING_UP: readonly Step[] = [
  [LEAPS + 1, 'lifts'],
  [15, 'jumps'],
  [FALLS + 3, 'lifts'],
];
const PROUD: readonly Step[] = [
  [REACTS, 'raises'],
  [55, 'exults'],
];

const stepsOf = (stays: boolean, isScored: boolean): readonly Step[] => [
  [0, 'guards'],
  [DIPS, 'dips'],
  ...(stays ? LEAPING_UP : LEAPING_ASIDE),
  [LANDS, 'dips'],
  ...(isScored ? [] : PROUD),
];

const pictureOf = (who: DefenderName, pose: Pose) => `defender_${who}_${pose}` as const;

/** For preloading: browsers would otherwise load each picture when it first appears. */
export const defenderPictures = (who: DefenderName): PictureName[] =>
  [true, false]
    .flatMap((stays) => [true, false].flatMap((isScored) => stepsOf(stays, isScored)))
    .map(([, pose]) => pictureOf(who, pose));

/** All pictures have the same size, and are anchored between the feet. */
const FRAME = [786, 910] as const;
const FEET = [393, 880, 0];

const MIDDLE = 540;
/** The distance of a leap from the shield that the hand reaches for. */
const ASIDE = 400;

type Point = readonly [x: number, y: number];

/** Where the anchor of the pictures is, how large the defender is in percent, and where from there his shadows fall. */
interface Place {
  at: Point;
  size: number;
  shadows: readonly [Point, Point];
  /** How wide each shadow is, in percent. */
  shade?: number;
}
const astride = (stride: number, middle = 0): Place['shadows'] => [
  [middle - stride, 0],
  [middle + stride, 0],
];
/** Beside the card of the opponent, which would cover him, and beside the basket, which he would cover. */
const WAITING: Place = {
  at: [MIDDLE - 243, 1178],
  size: 116,
  shadows: [
    [-132, 18],
    [92, 10],
  ],
  shade: 44,
};
const COILED: Place = { at: [MIDDLE, 1300], size: 140, shadows: astride(205) };
/** In the air, above the word. */
const TOWERING: Place = {
  at: [MIDDLE, 1096],
  size: 128,
  shadows: [
    [-50, 150],
    [50, 150],
  ],
  shade: 76,
};

const SHADOW = [600, 100] as const;
/** The shadow's anchor: slightly in front of its middle, at the tip of the foot. */
const BELOW_FOOT = [300, 65, 0];

export const defenderAnimation = builtOnce((who: DefenderName, spot: Spot, isScored: boolean) => {
  const stays = spot === 'center';
  const side = spot === 'right' ? -1 : 1;
  const leaping: Place = {
    at: [stays ? MIDDLE : SHIELD_X[spot] + side * ASIDE, 1430],
    size: 135,
    shadows: astride(90, stays ? 0 : side * 170),
  };
  // Beside the shield that breaks in the middle.
  const landed: Place = {
    at: [stays && !isScored ? MIDDLE + 230 : MIDDLE, 1340],
    size: 130,
    shadows: astride(190),
  };
  const end = isScored ? landed : TOWERING;
  const visible = (opacity: number) => (isScored ? keys([FADES[0], opacity], [FADES[1], 0]) : opacity);
  const steps = stepsOf(stays, isScored);
  const through = (valueAt: (place: Place) => Vector) =>
    keys(
      [DIPS, valueAt(WAITING), easeInOut],
      [LEAPS, valueAt(COILED), easeOut],
      [REACHES, valueAt(leaping)],
      [FALLS, valueAt(leaping), easeIn],
      [LANDS, valueAt(landed)],
      [REACTS, valueAt({ ...landed, size: 124 }), easeInOut],
      [RESTS, valueAt(end)],
    );
  const shadowUnder = (foot: 0 | 1) =>
    imageLayer('trophy_shadow', SHADOW, {
      anchor: BELOW_FOOT,
      scale: through(({ shade = 48 }) => even(shade)),
      opacity: visible(75),
      position: through(({ at: [x, y], shadows }) => [x + shadows[foot][0], y + shadows[foot][1], 0]),
    });
  return lottieDocument({
    name: 'Defender',
    size: [1080, 1920],
    frames: [0, 60],
    rate: SHOT_FRAME_RATE,
    layers: [
      ...steps.map(([from, pose], index) =>
        imageLayer(pictureOf(who, pose), FRAME, {
          anchor: FEET,
          position: through(({ at: [x, y] }) => [x, y, 0]),
          // The pictures show a leap to the left. Before and after it the light on the face must not change sides.
          scale: through(({ size }) => even(size, from >= LEAPS && from < LANDS ? side : 1)),
          opacity: visible(100),
          from,
          to: steps[index + 1]?.[0],
        }),
      ),
      shadowUnder(0),
      shadowUnder(1),
    ],
  });
});
