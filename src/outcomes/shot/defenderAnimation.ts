import {
  builtOnce,
  easeIn,
  easeInOut,
  easeOut,
  imageLayer,
  type Key,
  keys,
  lottieDocument,
  type Vector,
} from '../../ui';
import { SHOT_FRAME_RATE } from './pace';
import { SHIELD_X } from './shields';
import type { Spot } from './spots';

export const DEFENDER_FRAMES = [0, 59] as const;
/** As the ball is thrown he drops back, leaps for a spot, hangs there, and comes down. */
const DROPS = 4;
const LEAPS = 11;
const REACHES = 19;
const FALLS = 36;
const LANDS = 43;

/** Both pictures hang by the hands: here between the two that are up, there on the one that is stretched out. */
const GUARDS = { size: [444, 888], hands: [222, 75, 0] } as const;
const LEAPING = { size: [666, 888], hand: [74, 118, 0] } as const;

const SHADOW = [460, 92] as const;
const SHADOW_ASIDE = 320;
const FLOOR = 1334;

const even = (percent: number, side = 1) => [side * percent, percent, 100];

const WAITING = [540, 455, 0];
const READY = [540, 604, 0];
const UP = [540, 560, 0];
/** A hand holds each shield. */
const HANDS_Y = 590;
/** From the middle, where he still stands, to where he hangs. */
const ASIDE = 130;
const BELOW = 96;

/** He is gone before it is told what came of it. */
const END: readonly Key[] = [
  [50, 100],
  [58, 0],
];

const leapTo = (from: Vector, to: Vector, ...before: readonly Key[]) =>
  keys(...before, [LEAPS, from, easeOut], [REACHES, to, easeInOut], [FALLS, to, easeIn], [LANDS, from]);

export const defenderAnimation = builtOnce((spot: Spot) => {
  const stays = spot === 'center';
  const side = spot === 'right' ? -1 : 1;
  const x = SHIELD_X[spot];
  return lottieDocument({
    name: 'Defender',
    size: [1080, 1920],
    frames: [0, 60],
    rate: SHOT_FRAME_RATE,
    layers: [
      imageLayer('defender_leaps', LEAPING.size, {
        anchor: LEAPING.hand,
        scale: even(100, side),
        opacity: stays ? 0 : keys([0, 0, 'hold'], [LEAPS, 100, 'hold'], ...END),
        position: leapTo([x + side * ASIDE, HANDS_Y + BELOW, 0], [x, HANDS_Y, 0]),
      }),
      imageLayer('defender_guards', GUARDS.size, {
        anchor: GUARDS.hands,
        scale: keys([DROPS, even(112), easeInOut], [LEAPS, even(100)]),
        opacity: stays ? keys(...END) : keys([0, 100, 'hold'], [LEAPS + 1, 0, 'hold']),
        position: leapTo(READY, stays ? UP : READY, [DROPS, WAITING, easeInOut]),
      }),
      imageLayer('trophy_shadow', SHADOW, {
        position: leapTo([540, FLOOR, 0], [stays ? 540 : x + side * SHADOW_ASIDE, FLOOR, 0]),
        opacity: keys(...END),
      }),
    ],
  });
});
