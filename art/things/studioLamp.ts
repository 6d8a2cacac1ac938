/** A photographer's lamp on its stand, in units of half the lamp's width, as tall as asked for. */
import { enamel, iron, silver } from '../solid/materials';
import { box, cut, cylinder, limb, posed, sphere, type Vec } from '../solid/shapes';
import { type Material, type Part, place, rgb } from '../solid/studio';

/**
 * Builds the lamp from the floor up: feet near height 0, a two-stage pole, and the head centred at
 * the asked height. Only the head follows the given turn, while the stand stays upright. The
 * materials are shared constants, except for the doors' insides, whose glow is computed by height.
 */
const shell: Material = enamel(38, 46, 70, 0.35);
const trim: Material = enamel(246, 112, 20, 0.3);
const rubber: Material = { colour: rgb(40, 44, 60), rough: 0.8 };
const warm: Material = { colour: rgb(255, 226, 170), rough: 0.6, glow: [1.1, 0.84, 0.5] };
/** The doors' insides catch the light, most of it at their hinges. */
const inside = (y: number): Material => {
  // 0.78 at the hinge, falling to 0.03 at the outer edge, 0.8 away.
  const lit = 0.03 + 0.75 * (1 - y / 0.8) ** 2;
  return { colour: rgb(58, 64, 88), rough: 0.5, glow: [lit, lit * 0.6, lit * 0.25] };
};

/** It opens towards us. Behind cooling ribs, in front doors that keep the light from the wall. */
const head = (): Part[] => [
  { shape: cut(box(2, 1.6, 1.2, 0.16), posed(box(1.7, 1.3, 0.5, 0.08), { at: [0, 0, 0.6] })), paint: shell },
  { shape: posed(box(1.72, 1.32, 0.1, 0.03), { at: [0, 0, 0.4] }), paint: warm },
  { shape: cut(posed(box(2.1, 1.7, 0.14, 0.06), { at: [0, 0, 0.56] }), box(1.72, 1.32, 3, 0.08)), paint: trim },
  ...[-0.1, -0.3, -0.5].map((z) => ({ shape: posed(box(2.08, 1.68, 0.08, 0.03), { at: [0, 0, z] }), paint: iron })),
  ...[0, 90, 180, 270].flatMap((turn) => {
    // The head is 2 wide and 1.6 high, so side doors hinge at 1 and the others at 0.8, each
    // slightly shorter than its edge.
    const [reach, wide] = turn % 180 ? [1, 1.5] : [0.8, 1.9];
    return place(
      place(
        [
          {
            shape: posed(box(wide, 0.8, 0.06, 0.02), { at: [0, 0.4, 0] }),
            // Read in the door's own coordinates, before it is opened by 48 degrees and turned to
            // its side.
            paint: (_x, y, z) => (z > 0 ? inside(y) : shell),
          },
        ],
        { at: [0, reach, 0.64], turn: [48, 0, 0] },
      ),
      { turn: [0, 0, turn] },
    );
  }),
];

/**
 * The pole's top ends inside the head, at 0.5 below its centre, so no gap shows when the head is
 * turned.
 */
export const studioLamp = (tall: number, turn: Vec): Part[] => [
  ...place(head(), { at: [0, tall, 0], turn }),
  { shape: posed(sphere(0.22), { at: [0, tall - 1.15, -0.1] }), paint: trim },
  { shape: limb([0, tall - 0.5, -0.1], [0, tall / 2, -0.1], 0.075, 0.075), paint: silver },
  { shape: limb([0, tall / 2, -0.1], [0, 0.5, -0.1], 0.11, 0.11), paint: iron },
  ...[tall / 2, 1.7].map((y) => ({ shape: posed(cylinder(0.19, 0.3, 0.05), { at: [0, y, -0.1] }), paint: trim })),
  ...[20, 140, 260].flatMap((a): Part[] => {
    // Three legs, 120 degrees apart, for an even stand.
    const [x, z] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
    return [
      { shape: limb([0, 1.6, -0.1], [x * 1.1, 0.12, z * 1.1], 0.07, 0.07), paint: silver },
      { shape: posed(sphere(0.14), { at: [x * 1.1, 0.12, z * 1.1] }), paint: rubber },
    ];
  }),
];
