/** Those who celebrate a player's great moments with him, from the hips up: they stand behind the title of a dialog. */
import type { Drawing, Drawings } from '../drawing';
import { type Arm, arms, pose } from '../people/arms';
import { cast } from '../people/cast';
import { figure, type Figure } from '../people/figure';
import { litFromBelow } from '../people/footlight';
import { onFinger } from '../people/gestures';
import { BALL, type Side } from '../people/joints';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import { ball } from '../things/props';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { armband } from './captain';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;
const { balances, clenches, embraces, exults, hangs, onHip, punches } = arms;

/** A ball turns on the tip of the finger. */
const spins: Arm = {
  elbow: [0.5, 0.46, 0.06],
  hand: [0.5, 0.78, 0.14],
  palm: [-0.4, 0, 1],
  curl: { curl: 1.3, index: 0 },
};

interface Hero extends Omit<Figure, 'kit'> {
  at: Vec;
  number?: string;
  isCaptain?: boolean;
  /** On which hand's finger a ball turns. */
  spinning?: Side;
}

const heroOf = (kit: Kit, { number, isCaptain, spinning, ...hero }: Hero) => {
  const { stance, who, at, turn } = hero;
  const band = isCaptain ? [armband(stance, who.build)] : [];
  const turning =
    spinning === undefined ? [] : place(ball(), { at: onFinger(stance, spinning), size: BALL, turn: [20, 40, 20] });
  return [...figure({ ...hero, kit: { ...kit, number } }), ...place([...band, ...turning], { at, turn })];
};

/** The share of the height that lies behind the banner. */
const HIDDEN = 0.07;

interface Light {
  /** Behind them. */
  lamps: Vec;
  banner: Vec;
}

const heroes =
  (kit: Kit, { lamps, banner }: Light, team: readonly Hero[], { span = 1.4, low = 0.04 } = {}): Drawing =>
  (w, h) =>
    portrait(
      litFromBelow(
        team.flatMap((hero) => heroOf(kit, hero)),
        banner,
        low + HIDDEN * span,
      ),
      lamps,
      { width: w, height: h, span, look: [0, low + span / 2], distance: 6 },
    );

const blue = rgb(14, 104, 255);
const gold = matt(255, 142, 4);
const white = matt(240, 242, 248);
const violetKit: Kit = {
  ...blueKit,
  shirt: matt(98, 52, 214),
  shorts: matt(80, 40, 180),
  trim: white,
};
const orangeKit: Kit = { ...blueKit, shirt: matt(236, 92, 14), shorts: matt(200, 70, 10), trim: white };
const amberKit: Kit = { ...blueKit, trim: gold };

export const pictures: Drawings = {
  heroes_level: heroes(violetKit, { lamps: rgb(214, 150, 255), banner: rgb(124, 66, 255) }, [
    {
      who: reya,
      mood: 'laugh',
      stance: pose(embraces, spins),
      spinning: 1,
      at: [-0.06, 0.1, 0.2],
      number: '10',
      turn: [0, -8, 0],
      nod: [-3, 0, -4],
    },
    {
      who: holm,
      mood: 'grin',
      stance: pose(clenches, embraces),
      at: [-0.52, -0.06, 0.06],
      number: '4',
      turn: [0, 6, -2],
      nod: [-3, 10, 6],
    },
    {
      who: sora,
      mood: 'laugh',
      stance: pose(clenches, punches),
      at: [0.72, -0.1, -0.04],
      number: '6',
      turn: [0, 0, 4],
      nod: [-3, 2, 0],
    },
  ]),
  // Two lift him up.
  heroes_captain: heroes(amberKit, { lamps: rgb(255, 190, 90), banner: rgb(255, 140, 10) }, [
    {
      who: dore,
      mood: 'laugh',
      stance: pose({ ...punches, hand: [0.34, 1, 0.06] }, onHip),
      isCaptain: true,
      at: [0, 0.2, 0.06],
      number: '7',
      turn: [0, -8, 4],
      nod: [-3, 0, 6],
    },
    {
      who: adou,
      mood: 'bliss',
      stance: pose(exults, embraces),
      at: [-0.5, -0.1, 0.18],
      number: '31',
      turn: [0, 10, -8],
      nod: [-6, 4, 12],
    },
    {
      who: lind,
      mood: 'laugh',
      stance: pose(hangs, punches),
      at: [0.63, -0.14, 0],
      number: '15',
      turn: [0, -8, 8],
      nod: [-8, -6, -10],
    },
  ]),
  heroes_victory: heroes(
    blueKit,
    { lamps: rgb(90, 180, 255), banner: blue },
    [
      {
        who: okoro,
        mood: 'laugh',
        stance: pose({ ...punches, hand: [0.34, 1.01, 0.06] }, embraces),
        at: [0.04, 0.13, -0.14],
        turn: [0, 0, 2],
        nod: [-6, 0, -8],
      },
      {
        who: lind,
        mood: 'bliss',
        stance: pose(clenches, hangs),
        at: [-0.48, 0.02, 0.1],
        turn: [0, 6, 6],
        nod: [-6, 4, -6],
      },
      {
        who: tavi,
        mood: 'laugh',
        stance: pose(hangs, { ...punches, hand: [0.28, 1.02, 0.06] }),
        at: [0.48, 0, 0.14],
        turn: [0, -6, 6],
        nod: [-4, -6, 8],
      },
    ],
    { span: 1.18, low: 0.22 },
  ),
  heroes_training: heroes(orangeKit, { lamps: rgb(130, 190, 255), banner: blue }, [
    {
      who: holm,
      mood: 'laugh',
      stance: pose(balances, embraces),
      holds: [0],
      at: [-0.46, -0.06, 0.06],
      number: '12',
      turn: [0, 8, -8],
      nod: [-4, 4, 12],
    },
    {
      who: sora,
      mood: 'laugh',
      stance: pose(exults, { ...punches, hand: [0.3, 1.04, 0.06] }),
      at: [0.02, 0.16, 0],
      number: '3',
      turn: [0, 0, 5],
      nod: [-6, 0, -10],
    },
    {
      who: okoro,
      mood: 'bliss',
      stance: pose(embraces, clenches),
      at: [0.48, -0.06, 0.05],
      number: '9',
      turn: [0, -10, 8],
      nod: [-6, -4, -12],
    },
  ]),
};
