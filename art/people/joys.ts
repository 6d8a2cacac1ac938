/** How players rejoice, from the hips up. */
import { type Stance, stances } from './stances';

export const upright: Stance = {
  ...stances.standing,
  hip: [0, 0, 0],
  chest: [0, 0.45, 0],
  head: [0, 0.8, 0.04],
  twist: 0,
  look: 0,
};

/** The ball is up on one palm, the other hand a fist beside the chest. */
export const presents: Stance = {
  ...upright,
  hip: [0.04, 0, 0],
  head: [-0.03, 0.79, 0.03],
  elbows: [
    [-0.48, 0.24, 0],
    [0.34, 0.78, 0.04],
  ],
  hands: [
    [-0.36, 0.48, 0.24],
    [0.3, 1.06, 0.1],
  ],
  palms: [
    [1, 0.2, -0.3],
    [0, 1, 0.3],
  ],
  curl: [1.35, 0.5],
};
/** Shows his muscles. */
export const flexes: Stance = {
  ...upright,
  elbows: [
    [-0.46, 0.66, 0.12],
    [0.46, 0.56, 0.12],
  ],
  hands: [
    [-0.36, 0.96, 0.14],
    [0.34, 0.86, 0.2],
  ],
  palms: [
    [1, 0, -0.2],
    [-1, 0, -0.2],
  ],
  curl: 1.35,
};
/** One arm punches the air, the other is drawn back. */
export const punches: Stance = {
  ...upright,
  chest: [0.02, 0.45, 0.02],
  head: [-0.01, 0.8, 0.06],
  twist: -10,
  elbows: [
    [-0.36, 0.84, 0.06],
    [0.5, 0.24, -0.06],
  ],
  hands: [
    [-0.34, 1.16, 0.06],
    [0.34, 0.34, 0.22],
  ],
  palms: [
    [0.2, 0, 1],
    [-1, 0.2, -0.3],
  ],
  curl: 1.35,
};

/** A fist in the air, the other on the hip: the captain's band is in sight. */
export const captains: Stance = {
  ...upright,
  hip: [0.03, 0, 0],
  head: [0.02, 0.8, 0.03],
  elbows: [
    [-0.36, 0.82, 0.06],
    [0.56, 0.22, -0.06],
  ],
  hands: [
    [-0.32, 1.12, 0.08],
    [0.25, 0.08, 0.08],
  ],
  palms: [
    [0.3, 0, 1],
    [0, -0.3, -1],
  ],
  curl: 1.3,
};
/** The ball lies on one palm beside the head, the other hand on the hip. */
export const shoulders: Stance = {
  ...upright,
  elbows: [
    [-0.48, 0.46, 0.1],
    [0.56, 0.22, -0.06],
  ],
  hands: [
    [-0.4, 0.76, 0.16],
    [0.25, 0.08, 0.08],
  ],
  palms: [
    [0.3, 0.6, 1],
    [0, -0.3, -1],
  ],
  curl: 0.6,
};
/** Both fists are up, wide apart. */
export const exults: Stance = {
  ...upright,
  chest: [0, 0.45, 0.02],
  head: [0, 0.79, -0.02],
  elbows: [
    [-0.42, 0.76, 0.06],
    [0.42, 0.76, 0.06],
  ],
  hands: [
    [-0.42, 1.06, 0.1],
    [0.42, 1.06, 0.1],
  ],
  palms: [
    [0.3, 0, 1],
    [-0.3, 0, 1],
  ],
  curl: 1.35,
};
/** An arm round the neighbour at the left, the other hand a fist. */
export const joins: Stance = {
  ...upright,
  hip: [0.05, 0, 0],
  head: [-0.04, 0.79, 0.05],
  elbows: [
    [-0.42, 0.44, -0.16],
    [0.34, 0.16, 0.08],
  ],
  hands: [
    [-0.56, 0.46, -0.34],
    [0.22, 0.4, 0.28],
  ],
  palms: [undefined, [-1, 0.3, -0.3]],
  curl: 1.3,
};

/** One fist is up. */
export const cheers: Stance = {
  ...upright,
  elbows: [
    [-0.4, 0.2, 0.1],
    [0.36, 0.85, 0.1],
  ],
  hands: [
    [-0.34, 0, 0.3],
    [0.22, 1.14, 0],
  ],
  palms: [undefined, [0.3, 0.1, 1]],
  curl: 1.35,
};
/** About to clap. `up` raises the hands. */
export const applauds = (up: number): Stance => ({
  ...upright,
  elbows: [
    [-0.3, 0.1, 0.12],
    [0.3, 0.1, 0.12],
  ],
  hands: [
    [-0.16, 0.32 + up, 0.28],
    [0.15, 0.36 + up, 0.28],
  ],
  palms: [
    [1, 0.2, 0.35],
    [-1, 0.2, 0.35],
  ],
  curl: 0.12,
});
