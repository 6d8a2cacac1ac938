/** Of the transfer window: a newcomer between her new team mates, whose shirt she shows. */
import { night } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { figure } from '../people/figure';
import { type Kit, whiteKit } from '../people/kits';
import { portrait } from '../people/portraits';
import { shirt } from '../people/shirt';
import { matt } from '../solid/materials';
import { place, rgb } from '../solid/studio';
import { at, black, glow, light, mix, rays, type Rgb, stop, wash, white } from '../brushes/svg';

/** By the shoulder straps, as wide as it is. */
const shows: Arm = { elbow: [0.5, 0.2, 0.14], hand: [0.25, 0.46, 0.4], palm: [-0.5, 0, -1], curl: 1.1 };

/** Close to the head: words stand at both sides. */
const rejoices: Arm = { ...arms.exults, elbow: [0.44, 0.5, 0.2], hand: [0.34, 0.9, 0.14] };

const orange: Kit = { ...whiteKit, shirt: matt(240, 84, 14), shorts: matt(214, 70, 10), trim: matt(244, 244, 248) };

const people = () => [
  ...figure({
    who: cast.tavi,
    kit: { ...orange, number: '5' },
    mood: 'laugh',
    stance: pose(rejoices, arms.embraces),
    at: [-0.54, -0.04, -0.3],
    turn: [0, 14, 0],
  }),
  ...figure({
    who: cast.holm,
    kit: { ...orange, number: '8' },
    mood: 'laugh',
    stance: pose(arms.embraces, rejoices),
    at: [0.54, -0.02, -0.3],
    turn: [0, -14, 0],
  }),
  ...figure({
    who: cast.reya,
    kit: { ...whiteKit, trim: whiteKit.shirt, number: undefined },
    mood: 'grin',
    stance: pose(shows, shows),
    nod: [0, 0, -7],
  }),
  ...place(shirt({ ...orange, number: '11' }), { at: [0, -0.06, 0.36], size: 0.92, turn: [0, 0, 3] }),
];

const team: Rgb = [50, 110, 230];

/** Lamps behind them; calm under the title at the left, and under the countdown and the button at the right. */
const unveiling: Drawing = (w, h) => {
  const x = w * 0.522;
  const dark = mix(night, team, 0.16);
  return (
    wash(
      0,
      0,
      w,
      h,
      [stop(0, mix(team, black, 0.5)), stop(0.5, mix(team, black, 0.3)), stop(1, dark)],
      [0, 0, 1, 0.1],
    ) +
    light(
      rays(x, h * 0.5, w * 0.4, mix(team, white, 0.4), 1, 26) +
        glow(x, h * 0.5, w * 0.24, h, team, 1) +
        glow(x, h * 0.4, w * 0.14, h * 0.6, mix(team, white, 0.5), 0.8),
    ) +
    at(
      x - w * 0.2,
      0,
      portrait(
        people(),
        rgb(130, 190, 255),
        { width: w * 0.4, height: h, span: 1.19, look: [0, 0.635], distance: 4 },
        { left: 2, right: 2 },
      ),
    ) +
    wash(w * 0.7, 0, w * 0.3, h, [stop(0, dark, 0), stop(0.25, dark, 0.7), stop(1, dark, 0.8)], [0, 0, 1, 0])
  );
};

export const pictures: Drawings = { bg_banner_transfer: unveiling };
