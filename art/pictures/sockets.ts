/** What a light sits in. */
import { icon } from '../compose';
import type { Drawings } from '../drawing';
import { cut, cylinder, ellipsoid, posed, ring } from '../solid/shapes';
import type { Material, Part } from '../solid/studio';

const gunmetal: Material = { colour: [0.3, 0.32, 0.38], metal: 1, rough: 0.22 };
const lens: Material = { colour: [0.006, 0.007, 0.011], rough: 0.16 };

/** Turned from dark steel, with a black lens that nothing lights yet. */
const socket = (): Part[] => [
  {
    shape: cut(posed(cylinder(1, 0.5, 0.12), { turn: [90, 0, 0] }), posed(cylinder(0.72, 2), { turn: [90, 0, 0] })),
    paint: gunmetal,
  },
  {
    shape: posed(ring(0.73, 0.045), { at: [0, 0, 0.2], turn: [90, 0, 0] }),
    paint: { ...gunmetal, colour: [0.09, 0.1, 0.12] },
  },
  { shape: posed(ellipsoid(0.74, 0.74, 0.2), { at: [0, 0, -0.06] }), paint: lens },
];

export const pictures: Drawings = { mvp_socket: icon(socket) };
