/** A team that has come second or third: the game puts its cup between a chest and the hands that hold it. */
import { type Celebrant, type Colours, dressed, pale, taken, TALL } from '../crowds/celebrants';
import type { Drawings } from '../drawing';
import { type Hold, type Holder, holding, trophyOf } from '../crowds/holding';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { matt } from '../solid/materials';

const { dore, lind, okoro } = cast;
const { clenches, embraces } = arms;

/** Round one side of the foot of what is held before the chest. */
const clasps: Hold = {
  elbow: [0.42, 0.06, 0.12],
  on: [0, -0.82],
  thick: 0.46,
  from: [0.75, -0.1, 0.65],
  way: [-0.6, 0.25, 0.7],
  curl: 0.7,
};

/** It wipes a tear away. */
const wipes: Arm = { elbow: [0.42, 0.34, 0.2], hand: [0.16, 0.66, 0.26], palm: [-0.5, 0.1, -0.8], curl: 0.5 };

/** She holds what they have won against her chest, and the others hold her. */
export const holder: Holder = {
  who: okoro,
  mood: 'confident',
  arms: [clasps, clasps],
  at: [0, 0.335, 0.1],
  nod: [4, 0, -5],
};
const second: readonly Celebrant[] = [
  {
    who: lind,
    mood: 'grief',
    stance: pose(wipes, embraces),
    at: [-0.42, 0.17, 0.06],
    turn: [0, 12, -6],
    nod: [4, 8, -14],
  },
  {
    who: dore,
    mood: 'wistful',
    // If only that last throw had gone in.
    stance: pose(embraces, clenches),
    at: [0.43, 0.21, 0],
    turn: [0, -14, 6],
    nod: [10, -14, 10],
    gaze: [-10, -14],
  },
];

const royal: Colours = { shirt: matt(18, 66, 150), trim: matt(226, 232, 246) };

const held = holding(royal, holder, trophyOf('runners_up', TALL));

export const pictures: Drawings = {
  runners_up: (width, height) => taken([...dressed(royal, second), ...held.parts], pale, width, height),
  runners_up_grip: (width, height) => held.shades(width, height) + taken(held.grip, pale, width, height),
};
