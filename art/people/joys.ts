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
