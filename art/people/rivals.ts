/** How two opponents meet: each stands at the left and looks across at the other; the game mirrors one of them. */
import { matt } from '../solid/materials';
import type { Part } from '../solid/studio';
import type { Person } from './cast';
import { figure } from './figure';
import type { Side } from './joints';
import { blueKit, type Kit } from './kits';
import type { Expressed } from './moods';
import type { Stance } from './stances';

export const upright: Stance = {
  hip: [-0.05, 0, -0.02],
  chest: [0, 0.45, 0.02],
  head: [0, 0.8, 0.08],
  elbows: [
    [-0.36, 0.22, -0.1],
    [0.36, 0.22, -0.1],
  ],
  hands: [
    [-0.3, 0, 0.12],
    [0.3, 0.02, 0.12],
  ],
  twist: -8,
  look: 6,
  knees: [
    [-0.15, -0.45, 0.04],
    [0.2, -0.43, 0.18],
  ],
  feet: [
    [-0.12, -0.93, -0.06],
    [0.28, -0.92, 0.1],
  ],
};

export interface Manner {
  stance: Stance;
  mood: Expressed;
  holds?: readonly Side[];
}

const onHips = {
  elbows: [
    [-0.5, 0.2, -0.1],
    [0.5, 0.2, -0.1],
  ],
  hands: [
    [-0.26, 0.1, 0],
    [0.26, 0.1, 0],
  ],
  palms: [
    [0, 0, -1],
    [0, 0, -1],
  ],
  curl: 1.3,
} satisfies Partial<Stance>;

export const manners = {
  /** The ball lies on one palm: come and get it. */
  offers: {
    stance: {
      ...upright,
      elbows: [[-0.4, 0.19, 0], upright.elbows[1]],
      hands: [[-0.35, 0.33, 0.24], upright.hands[1]],
      palms: [[0, 1, 0.2], undefined],
      curl: 0.4,
    },
    mood: 'confident',
    holds: [0],
  },
  /** The ball before the chest, one hand below it, one beside it. */
  threatens: {
    stance: {
      ...upright,
      elbows: [
        [-0.44, 0.1, 0.02],
        [0.42, 0.2, 0.1],
      ],
      hands: [
        [-0.2, 0.24, 0.3],
        [0.15, 0.28, 0.28],
      ],
      palms: [
        [0.1, 1, 0.2],
        [-1, 0.1, 0],
      ],
      curl: 0.35,
    },
    mood: 'scowl',
    holds: [0],
  },
  armsCrossed: {
    stance: {
      ...upright,
      elbows: [
        [-0.42, 0.2, 0.1],
        [0.42, 0.2, 0.1],
      ],
      hands: [
        [0.02, 0.3, 0.24],
        [-0.05, 0.23, 0.2],
      ],
      palms: [
        [0, 0, -1],
        [0, 0, -1],
      ],
      curl: 0.9,
    },
    mood: 'confident',
  },
  fistClenched: {
    stance: {
      ...upright,
      elbows: [[-0.34, 0.14, 0.1], upright.elbows[1]],
      hands: [[-0.22, 0.4, 0.32], upright.hands[1]],
      palms: [[1, 0, -0.2], undefined],
      curl: 1.3,
    },
    mood: 'strain',
  },
  handsOnHips: {
    stance: { ...upright, ...onHips },
    mood: 'scowl',
  },
  /** It is won: a fist in the air. */
  rejoices: {
    stance: {
      ...upright,
      chest: [0, 0.45, -0.02],
      head: [-0.01, 0.8, -0.01],
      elbows: [
        [-0.4, 0.22, 0],
        [0.42, 0.72, 0],
      ],
      hands: [
        [-0.34, 0.4, 0.24],
        [0.3, 1.02, 0.04],
      ],
      palms: [
        [0.6, 0.4, -1],
        [-0.3, 0, 1],
      ],
      curl: 1.3,
    },
    mood: 'laugh',
  },
  /** It is lost: he stands bent, and does not look up. */
  grieves: {
    stance: {
      ...upright,
      chest: [0, 0.42, 0.12],
      head: [0, 0.71, 0.29],
      ...onHips,
    },
    mood: 'grief',
  },
} satisfies Record<string, Manner>;

export const redKit: Kit = { ...blueKit, shirt: matt(206, 22, 14), shorts: matt(176, 16, 10) };

interface Rival extends Manner {
  who: Person;
  kit: Kit;
}
/** Far enough from us that both meet each other's eyes, near enough that we see theirs. */
export const rival = (one: Rival): Part[] => figure({ ...one, turn: [0, 32, 0], gaze: [40, 0] });
