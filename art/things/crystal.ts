/** Skill: a cut orange crystal. Its fire comes from light that breaks on the facets at its back. */
import { type Shape, swell, type Vec } from '../solid/shapes';
import { type Part, place, rgb } from '../solid/studio';
import { smooth } from './goldsmith';

const { abs, cos, max, min, PI, sin, sqrt } = Math;

/** A plane: where it looks, and how far it is from the middle. */
type Facet = readonly [...normal: Vec, far: number];

/** Six uneven sides around an upright axis, closed by steep crowns and a small table on top. */
const facets: readonly Facet[] = [
  [0.1, 0.99, 0.1, 0.94],
  ...[0, 1, 2, 3, 4, 5].flatMap((i): Facet[] => {
    const a = (i * 60 + 14) * (PI / 180);
    const [c, s] = [cos(a), sin(a)];
    return [
      [c, 0, s, 0.6 + (i % 2) * 0.05],
      [c * 0.78, 0.62, s * 0.78, 0.76 + (i % 3) * 0.02],
      [c * 0.82, -0.57, s * 0.82, 0.74 + (i % 2) * 0.03],
    ];
  }),
];

/** Seen only through the others, so the outline does not show them. */
const mirrors = [
  ...facets,
  ...[0, 1, 2, 3, 4, 5, 6].map((i): Facet => {
    const a = ((i + 0.35) / 7) * 2 * PI;
    const [x, y] = [cos(a) * 0.6, sin(a) * 0.42];
    const long = sqrt(x * x + y * y + 1);
    return [x / long, y / long, -1 / long, 0.44];
  }),
];

const dot = ([a, b, c]: Vec | Facet, [x, y, z]: Vec | Facet) => a * x + b * y + c * z;
const moved = ([x, y, z]: Vec, [a, b, c]: Vec | Facet, by: number): Vec => [x + a * by, y + b * by, z + c * by];

const numbers = Float64Array.from(facets.flat());
const solid: Shape = (x, y, z) => {
  let d = -9;
  for (let i = 0; i < numbers.length; i += 4)
    d = max(d, numbers[i] * x + numbers[i + 1] * y + numbers[i + 2] * z - numbers[i + 3]);
  return d;
};

/** The facet of a point of the surface, and how far away the next one is. */
const facetAt = (point: Vec) => {
  let [first, second, facet] = [-9, -9, facets[0]];
  for (const one of facets) {
    const d = dot(one, point) - one[3];
    if (d > first) [first, second, facet] = [d, first, one];
    else if (d > second) second = d;
  }
  return { facet, edge: first - second };
};

const LAMP: Vec = [-0.5, 0.6, 0.62];
/** Where its light comes out again. */
const THROUGH: Vec = [0.5, -0.7, 0.5];
const BENDS = 1 / 1.7;

/** What we see through this point: our glance bends, is thrown back by two facets and ends in the lamp or in the dark. */
const fire = (point: Vec, facet: Facet) => {
  const facing = abs(facet[2]);
  const bent = BENDS * facing - sqrt(1 - BENDS * BENDS * (1 - facing * facing));
  let glance = moved([0, 0, facet[2] < 0 ? BENDS : -BENDS], facet, bent);
  let at = moved(point, facet, -0.02);
  let way = 0;
  for (const _ of [1, 2]) {
    let [next, mirror] = [9, facet];
    for (const one of mirrors) {
      const towards = dot(one, glance);
      const to = (one[3] - dot(one, at)) / towards;
      if (towards > 1e-6 && to < next) [next, mirror] = [max(0, to), one];
    }
    way += next;
    at = moved(at, glance, next);
    glance = moved(glance, mirror, -2 * dot(mirror, glance));
  }
  return 0.4 * smooth(0, 1, dot(glance, LAMP)) - 0.1 * way;
};

const mixed = (a: Vec, b: Vec, t: number): Vec => moved([a[0] * (1 - t), a[1] * (1 - t), a[2] * (1 - t)], b, t);
const [ember, orange, flame] = [rgb(172, 18, 6), rgb(250, 78, 6), rgb(255, 186, 96)];
const glowing = (heat: number) =>
  heat < 0.5 ? mixed(ember, orange, max(0, heat * 2)) : mixed(orange, flame, min(1, heat * 2 - 1));

export const skill = (): Part[] => [
  {
    shape: swell(solid, 0.006),
    paint: (x, y, z) => {
      const { facet, edge } = facetAt([x, y, z]);
      const lit = dot(facet, LAMP);
      const tone = max(abs(lit), abs(dot(facet, THROUGH)));
      const colour = glowing(1.1 * tone - 0.36 + fire([x, y, z], facet) + (edge < 0.011 ? 0.5 : 0));
      // Where the lamp behind grazes it, a polished facet would be white.
      return { colour, rough: lit < 0.2 ? 0.6 : 0.24, glow: mixed([0, 0, 0], colour, 0.35) };
    },
    centre: [0, 0, 0],
    reach: 1.24,
  },
];

export const turnedStone = () => place(skill(), { turn: [12, 0, -6] });
