/** Who runs onto the court of a play from both sides, beside the cards; code turns the one at the right around. */
import { away, home } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { cast, type Person } from '../people/cast';
import { figure } from '../people/figure';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import { redKit } from '../people/rivals';
import type { Stance } from '../people/stances';
import { rgb } from '../solid/studio';
import { glow, type Rgb } from '../svg';

const sprinting: Stance = {
  hip: [0, -0.02, 0],
  chest: [0, 0.42, 0.12],
  head: [0, 0.76, 0.24],
  elbows: [
    [-0.4, 0.16, -0.16],
    [0.36, 0.12, 0.14],
  ],
  hands: [
    [-0.34, 0.02, 0.1],
    [0.2, 0.36, 0.34],
  ],
  palms: [
    [1, 0, 0],
    [-1, 0, 0],
  ],
  curl: 1.3,
  twist: 12,
  look: -8,
  knees: [
    [-0.12, -0.36, 0.4],
    [0.12, -0.46, 0],
  ],
  feet: [
    [-0.12, -0.9, 0.34],
    [0.12, -0.8, -0.44],
  ],
};

const runner =
  (side: Rgb, kit: Kit, who: Person): Drawing =>
  (width, height) =>
    glow(width / 2, height * 0.965, width * 0.4, height * 0.03, [8, 9, 17], 0.7) +
    portrait(
      figure({
        who,
        kit: { ...kit, number: undefined },
        stance: sprinting,
        mood: 'confident',
        turn: [0, 38, 0],
        gaze: [40, 0],
      }),
      rgb(...side),
      { width, height, span: 2.42, look: [0.04, 0.05] },
      { left: 2.4, right: 1.2 },
    );

export const pictures: Drawings = {
  court_rival_blue: runner(home, blueKit, cast.adou),
  court_rival_red: runner(away, redKit, cast.reya),
};
