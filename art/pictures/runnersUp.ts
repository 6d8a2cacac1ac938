/** A team that has come second or third: the game puts its cup between a chest and the hands that hold it. */
import { type Celebrant, type Colours, dressed, pale, taken, team } from '../celebrants';
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { matt } from '../solid/materials';
import { common, type Shape } from '../solid/shapes';

const { dore, lind, okoro } = cast;
const { embraces } = arms;

/** Closed round one side of the foot of what is held before the chest. */
const clasps: Arm = { elbow: [0.4, 0.08, 0.12], hand: [0.17, 0.25, 0.26], palm: [-0.9, 0.1, -0.3], curl: 1 };

/** It wipes a tear away. */
const wipes: Arm = { elbow: [0.42, 0.34, 0.2], hand: [0.16, 0.66, 0.26], palm: [-0.5, 0.1, -0.8], curl: 0.5 };
/** On the hair: if only that last throw had gone in. */
const regrets: Arm = { elbow: [0.56, 0.82, 0.02], hand: [0.2, 1.02, 0.08], palm: [-0.6, -0.8, 0], curl: 0.3 };

/** He holds what they have won against his chest, and the others hold him. */
const holder: Celebrant = {
  who: dore,
  mood: 'confident',
  stance: pose(clasps, clasps),
  at: [0, 0.31, 0.1],
  nod: [4, 0, -5],
};
const second: readonly Celebrant[] = [
  holder,
  {
    who: lind,
    mood: 'grief',
    stance: pose(wipes, embraces),
    at: [-0.42, 0.17, 0.06],
    turn: [0, 12, -6],
    nod: [4, 8, -14],
  },
  {
    who: okoro,
    mood: 'wistful',
    stance: pose(embraces, regrets),
    at: [0.43, 0.21, 0],
    turn: [0, -14, 6],
    nod: [10, -14, 10],
    gaze: [-10, -14],
  },
];

const royal: Colours = { shirt: matt(18, 66, 150), trim: matt(226, 232, 246) };

/** Only hands and wrists that are in front of a chest: the game puts the prize between both. */
const grip: Drawing = (width, height) => {
  const [middle, , chest] = holder.at;
  const before: Shape = (x, y, z) => Math.max(chest + 0.2 - z, y - 0.86, Math.abs(x - middle) - 0.3);
  const hands = dressed(royal, [holder]).map((part) => ({ ...part, shape: common(part.shape, before) }));
  return taken(hands, pale, width, height);
};

export const pictures: Drawings = { runners_up: team(royal, second, pale), runners_up_grip: grip };
