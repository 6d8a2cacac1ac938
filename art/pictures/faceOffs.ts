/** Who fights for a play: two opponents lean in from both sides of its button; code turns the one at the right around. */
import { away, home } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit, type Kit } from '../people/kits';
import type { Expressed } from '../people/moods';
import { portrait } from '../people/portraits';
import { redKit, upright } from '../people/rivals';
import type { Stance } from '../people/stances';
import { rgb } from '../solid/studio';
import type { Rgb } from '../svg';

/** The chin is pushed forward over the shoulders, the arms wait behind them. */
const leaning: Stance = {
  ...upright,
  hip: [-0.05, 0, -0.1],
  chest: [0, 0.43, 0.06],
  head: [0, 0.73, 0.24],
  elbows: [
    [-0.42, 0.2, -0.06],
    [0.42, 0.2, -0.06],
  ],
  hands: [
    [-0.34, 0.02, 0.16],
    [0.34, 0.02, 0.16],
  ],
  twist: -10,
  look: 4,
};

type Player = readonly [who: Person, mood: Expressed];

const leansIn =
  (side: Rgb, kit: Kit, [who, mood]: Player): Drawing =>
  (width, height) =>
    portrait(
      figure({ who, kit: { ...kit, number: undefined }, stance: leaning, mood, turn: [0, 36, 0], gaze: [44, 0] }),
      rgb(...side),
      { width, height, span: 0.86, look: [0.02, 0.72] },
      { left: 2.4, right: 1.2 },
    );

const players: readonly (readonly [blue: Player, red: Player])[] = [
  [
    [cast.adou, 'scowl'],
    [cast.baptiste, 'scowl'],
  ],
  [
    [cast.ines, 'confident'],
    [cast.ren, 'scowl'],
  ],
  [
    [cast.bell, 'scowl'],
    [cast.dore, 'confident'],
  ],
];

export const pictures: Drawings = Object.fromEntries(
  players.flatMap(([blue, red], i) => [
    [`row_rival_${i + 1}_blue`, leansIn(home, blueKit, blue)],
    [`row_rival_${i + 1}_red`, leansIn(away, redKit, red)],
  ]),
);
