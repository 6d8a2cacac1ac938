/** Those who celebrate a player's great moments with him, from the hips up: they stand behind the title of a dialog. */
import type { Drawing, Drawings } from '../drawing';
import { cast } from '../people/cast';
import { figure, type Figure } from '../people/figure';
import { applauds, captains, cheers, exults, flexes, joins, presents, punches, shoulders } from '../people/joys';
import { blueKit, type Kit } from '../people/kits';
import { portrait } from '../people/portraits';
import { mirrored } from '../people/stances';
import { matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { place, rgb } from '../solid/studio';
import { armband } from './captain';

const { adou, dore, holm, lind, okoro, reya, sora, tavi } = cast;

interface Hero extends Omit<Figure, 'kit'> {
  at: Vec;
  number?: string;
  isCaptain?: boolean;
}

const heroOf = (kit: Kit, { at, number, isCaptain, ...hero }: Hero) => {
  const { stance, who, turn } = hero;
  const band = isCaptain ? place([armband(stance, who.build)], { turn }) : [];
  return place([...figure({ ...hero, kit: { ...kit, number } }), ...band], { at });
};

const heroes =
  (kit: Kit, hue: Vec, team: readonly Hero[], { span = 1.4, low = 0.04 } = {}): Drawing =>
  (w, h) =>
    portrait(
      team.flatMap((hero) => heroOf(kit, hero)),
      hue,
      { width: w, height: h, span, look: [0, low + span / 2], distance: 6 },
    );

const gold = matt(255, 142, 4);
const violetKit: Kit = {
  ...blueKit,
  shirt: matt(98, 52, 214),
  shorts: matt(80, 40, 180),
  trim: gold,
};
const orangeKit: Kit = { ...blueKit, shirt: matt(236, 92, 14), shorts: matt(200, 70, 10), trim: matt(240, 242, 248) };
const amberKit: Kit = { ...blueKit, trim: gold };

export const pictures: Drawings = {
  heroes_level: heroes(violetKit, rgb(214, 150, 255), [
    {
      who: reya,
      mood: 'laugh',
      stance: presents,
      holds: [1],
      at: [0, 0.04, 0.2],
      number: '10',
      turn: [0, -8, 0],
      nod: [-3, 0, -4],
    },
    {
      who: holm,
      mood: 'shout',
      stance: flexes,
      at: [-0.63, 0, -0.08],
      number: '4',
      turn: [0, 14, 0],
      nod: [-3, 6, -4],
    },
    {
      who: sora,
      mood: 'grin',
      stance: mirrored(punches),
      at: [0.62, -0.04, -0.05],
      number: '23',
      turn: [0, -20, 0],
      nod: [-3, 0, 6],
    },
  ]),
  heroes_captain: heroes(amberKit, rgb(255, 190, 90), [
    {
      who: dore,
      mood: 'grin',
      stance: captains,
      isCaptain: true,
      at: [0, 0.06, 0.2],
      number: '7',
      turn: [0, -8, 0],
      nod: [-3, 0, 3],
    },
    {
      who: lind,
      mood: 'laugh',
      stance: applauds(0.06),
      at: [-0.72, -0.02, -0.1],
      number: '15',
      turn: [0, 24, 0],
      nod: [-2, 10, -5],
    },
    {
      who: adou,
      mood: 'laugh',
      stance: mirrored(cheers),
      at: [0.76, 0, -0.14],
      number: '31',
      turn: [0, -18, 0],
      nod: [-3, -8, 5],
    },
  ]),
  heroes_victory: heroes(
    blueKit,
    rgb(90, 180, 255),
    [
      { who: okoro, mood: 'shout', stance: exults, at: [0, 0.02, 0.2], turn: [0, 6, 0], nod: [-6, 0, 3] },
      {
        who: tavi,
        mood: 'laugh',
        stance: mirrored(joins),
        at: [-0.7, 0.02, -0.08],
        turn: [0, 14, 0],
        nod: [-3, 6, 6],
      },
      { who: lind, mood: 'laugh', stance: joins, at: [0.66, -0.04, -0.05], turn: [0, -16, 0], nod: [-3, -6, -5] },
    ],
    { span: 1.3, low: 0.14 },
  ),
  heroes_training: heroes(orangeKit, rgb(130, 190, 255), [
    {
      who: holm,
      mood: 'grin',
      stance: shoulders,
      holds: [0],
      at: [-0.6, 0.02, -0.05],
      number: '12',
      turn: [0, 10, 0],
      nod: [-2, 4, 4],
    },
    {
      who: sora,
      mood: 'laugh',
      stance: mirrored(punches),
      at: [0.02, -0.02, 0.2],
      number: '3',
      turn: [0, -6, 0],
      nod: [-5, 0, -4],
    },
    {
      who: okoro,
      mood: 'laugh',
      stance: joins,
      at: [0.66, 0.03, -0.08],
      number: '9',
      turn: [0, -14, 0],
      nod: [-3, 0, -6],
    },
  ]),
};
