/** People whose hands close round a trophy that the game puts between them and their fingers. */
import { TROPHY_SPOTS } from '../../src/frame/celebration/trophySpots';
import { type Celebrant, CHEST, type Colours, DISTANCE, dressed } from './celebrants';
import { type Arm, pose } from '../people/arms';
import { bandAt, type Bent, bentHand, handAt } from '../people/bentHand';
import { add, outwards, type Side, SIDES, unit } from '../people/joints';
import type { Grip } from '../people/stances';
import { common, inward, type Point, type Shape, type Vec } from '../solid/shapes';
import { type Part, place } from '../solid/studio';
import { glow, type Rgb } from '../brushes/svg';

/** A hand on a trophy, described as the one at the picture's right. */
export interface Hold {
  elbow: Vec;
  /** Where the metal's axis is, in the trophy's own units, and how thick the metal is there. */
  on: Point;
  thick: number;
  /** From the axis to the palm, and where the fingers go from there. */
  from: Vec;
  way: Vec;
  curl: Grip;
}

export type Holder = Omit<Celebrant, 'stance'> & { arms: readonly [Arm | Hold, Arm | Hold] };

/** Where a trophy is in its picture: its middle, and one of its units, as shares of the height. */
const MIDDLE = 0.521;
const UNIT = 0.459;

/** From the middle of a group to the trophy's axis, towards us. */
const DEPTH = 0.34;

/** From the wrist to what the fingers close round, and from the bones of the palm to its skin. */
const KNUCKLES = 0.105;
const PALM = 0.03;

/** Half the width of a hand. */
const WIDE = 0.07;

/** Its shadow on the metal, which mirrors its skin. */
const SHADOW: Rgb = [58, 20, 4];

const point = (x: number, y: number, z: number): Vec => [x, y, z];

/** The trophy of a group `span` metres high. */
export const trophyOf = (name: keyof typeof TROPHY_SPOTS, span: number) => {
  const { aside, foot, tall, lean } = TROPHY_SPOTS[name]!;
  const a = (lean * Math.PI) / 180,
    nearer = 1 - DEPTH / DISTANCE;
  /** From the middle and from the lower edge, as shares of the height. */
  const seen = ([u, v]: Point): Point => {
    const [x, y] = [u * UNIT * tall, (MIDDLE + v * UNIT) * tall];
    return [aside + x * Math.cos(a) + y * Math.sin(a), foot + y * Math.cos(a) - x * Math.sin(a)];
  };
  return {
    unit: tall * UNIT * span * nearer,
    seen,
    at: (on: Point): Vec => {
      const [right, up] = seen(on);
      return [right * span * nearer, CHEST + span / 2 + (up - 0.5) * span * nearer, DEPTH];
    },
  };
};
type Trophy = ReturnType<typeof trophyOf>;

const isHold = (arm: Arm | Hold): arm is Hold => 'on' in arm;

/** How this hand meets the trophy. */
const touching = (hold: Hold, side: Side, { at, turn }: Pick<Holder, 'at' | 'turn'>, trophy: Trophy) => {
  const over = ([x, y, z]: Vec): Vec => [outwards[side] * x, y, z];
  const inside = (v: Vec) => inward({ turn })(point)(...v);
  const [from, way] = [unit(over(hold.from)), unit(over(hold.way))],
    [u, v] = [outwards[side] * hold.on[0], hold.on[1]],
    metal = trophy.at([u, v]),
    thick = hold.thick * trophy.unit;
  const wrist = add(add(metal, from, thick + PALM), way, -KNUCKLES);
  const bent: Bent = { way: inside(way), palm: inside([-from[0], -from[1], -from[2]]), curl: hold.curl };
  /** What is before the metal, or beside it. */
  const free: Shape = (x, y, z) => {
    const isBelow = from[1] < -0.5,
      isBehind = from[2] < -0.5;
    if (isBelow) return -1;
    if (!isBehind) return DEPTH - z;
    const [a, b] = [x - metal[0], y - metal[1]];
    const beside = Math.max(thick - Math.abs(a * way[0] + b * way[1]), Math.abs(b * way[0] - a * way[1]) - WIDE);
    return Math.min(DEPTH - z, beside);
  };
  return {
    side,
    bent,
    free,
    arm: {
      elbow: hold.elbow,
      hand: over(inward({ at, turn })(point)(...wrist)),
      palm: over(bent.palm),
      curl: hold.curl,
    } satisfies Arm,
    shade: (w: number, h: number) => {
      const [x, y] = trophy.seen([u + from[0] * hold.thick * 0.6, v]);
      return glow(w / 2 + x * h, h - y * h, h * 0.075, h * 0.06, SHADOW, 0.6);
    },
  };
};

/** Somebody with a trophy in his hands; what of them is before it; and their shadows on the metal. */
export const holding = (colours: Colours, { arms, ...holder }: Holder, trophy: Trophy) => {
  const { at, turn, who } = holder;
  const touches = SIDES.flatMap((side) => {
    const arm = arms[side];
    return isHold(arm) ? [touching(arm, side, holder, trophy)] : [];
  });
  const [left, right] = arms.map((arm, side) =>
    isHold(arm) ? touches.find((touch) => touch.side === side)!.arm : arm,
  );
  const stance = pose(left, right);
  const parts = dressed(colours, [{ ...holder, stance }]);
  for (const { side, bent } of touches)
    [parts[handAt(side)]] = place(place([bentHand(stance, side, bent, who)], { turn }), { at });
  return {
    parts,
    grip: touches.flatMap(({ side, free }) =>
      [parts[handAt(side)], parts.at(bandAt(side))!].map((part): Part => ({
        ...part,
        shape: common(part.shape, free),
      })),
    ),
    shades: (w: number, h: number) => touches.map(({ shade }) => shade(w, h)).join(''),
  };
};
