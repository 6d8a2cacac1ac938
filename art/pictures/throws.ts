/** The hall in which the throws of a play are shown: its people, its floor, its basket. */
import { net } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { enamel } from '../solid/materials';
import { box, common, cut, limb, outward, posed, ring, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { stands } from '../courts/stands';
import { black, css, dice, glow, light, line, masked, mix, n, path, type Rgb, stop, wash, white } from '../brushes/svg';

const SIDES = { blue: [14, 112, 214], red: [206, 20, 12] } as const satisfies Record<string, Rgb>;

// The hall behind the basket

const lampOf = ([red]: Rgb): Rgb => (red > 128 ? [255, 176, 112] : [196, 228, 255]);

/** Someone in the stands, against the light; `up` are the arms. */
const fan = (x: number, y: number, size: number, colour: Rgb, up: number, lean: number) =>
  (up
    ? [-1, 1]
        .map((k) =>
          line(
            `M${n(x + k * size * 0.5)} ${n(y + size * 0.62)}L${n(x + k * size * (0.78 + lean))} ${n(y - size * 0.2 * up)}L${n(x + k * size * (0.6 + lean))} ${n(y - size * 1.05 * up)}`,
            colour,
            size * 0.26,
          ),
        )
        .join('')
    : '') +
  path(
    `M${n(x - size * 0.72)} ${n(y + size * 9)}V${n(y + size * 0.8)}Q${n(x - size * 0.7)} ${n(y + size * 0.36)} ${n(x)} ${n(y + size * 0.36)}T${n(x + size * 0.72)} ${n(y + size * 0.8)}V${n(y + size * 9)}Z`,
    colour,
  ) +
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(size * 0.36)}" fill="${css(colour)}"/>`;

interface Row {
  /** Of the heads. */
  y: number;
  size: number;
  /** From 0 for people in the light to 1 for black ones. */
  dark: number;
  /** How many of them have their arms in the air. */
  cheering: number;
}

/** The lamps behind them draw a bright line around each. */
const fans = (w: number, side: Rgb, { y, size, dark, cheering }: Row, seed: number) => {
  const roll = dice(seed);
  const [shadow, rim] = [mix(side, black, dark), mix(mix(side, lampOf(side), 0.5), black, dark * 0.25)];
  let out = '';
  for (let x = -size * roll(); x < w + size; x += size * (1.12 + 0.28 * roll())) {
    const high = y + size * 0.4 * roll(),
      up = roll() < cheering ? 0.8 + 0.4 * roll() : 0,
      lean = 0.3 * roll() - 0.12;
    out += fan(x + size * 0.05, high - size * 0.07, size, rim, up, lean) + fan(x, high, size, shadow, up, lean);
  }
  return out;
};

/** The lamps shine from behind the basket at the left towards the shooter; the side with his name lies in their last light. */
const hall =
  (side: Rgb): Drawing =>
  (w, h) => {
    const lamp = lampOf(side);
    const shaft = (x: number, wide: number, power: number) =>
      path(`M${n(w * x)} 0h${n(h * wide)}l${n(-h * 0.6)} ${h}h${n(-h * wide * 2)}Z`, [
        stop(0, lamp, power),
        stop(0.8, lamp, 0),
      ]);
    const people = stands(w, { top: -h * 1.4, foot: h * 1.4, bow: 0, tint: side, glare: 1.5 });
    const lit =
      outOfFocus(w, h, people, h * 0.026) +
      light(
        wash(0, 0, w, h, [stop(0, side, 0.4), stop(0.5, side, 0.8), stop(1, side, 0.3)]) +
          Array.from({ length: 9 }, (_, i) => shaft(0.04 + i * 0.12, i % 2 ? 0.22 : 0.5, i % 2 ? 0.2 : 0.3)).join('') +
          glow(w * 0.32, h * 0.42, h * 1.3, h * 0.6, lamp, 0.8),
      ) +
      outOfFocus(w, h, fans(w, side, { y: h * 0.64, size: h * 0.12, dark: 0.45, cheering: 0.4 }, 21), h * 0.006) +
      fans(w, side, { y: h * 0.78, size: h * 0.16, dark: 0.7, cheering: 0.25 }, 8);
    return masked(
      lit,
      wash(0, 0, w, h, [stop(0.32, white), stop(0.46, white, 0.36), stop(1, white, 0.24)], [0, 0, 1, 0]),
    );
  };

// The basket, in metres around its ring; it stands at the left

const RING = 0.21,
  WIDE = 1.9,
  TALL = 1,
  LIFT = 0.35,
  BACK = -RING - 0.17;
const TURN: Vec = [4, 32, 0];
const DISTANCE = 11;
/** Pixels of the throws' documents for a metre. */
const METRE = 66;
const steel: Material = { colour: [0.2, 0.22, 0.28], metal: 1, rough: 0.32 };
const pale: Material = { colour: [0.82, 0.86, 0.94], rough: 0.3, glow: [0.06, 0.07, 0.09] };

/** The camera for a box of the animation that is `tall` pixels high, with its middle at x, y from the ring. */
const seen = (x: number, y: number, tall: number) => ({
  span: tall / METRE,
  look: [x / METRE, -y / METRE] as const,
  distance: DISTANCE,
});

const framed = (w: number, h: number, d: number) => posed(box(w, h, d, 0.012), { at: [0, LIFT, BACK] });

const glass =
  (side: Rgb): Drawing =>
  (w, h) => {
    const shot = { width: w, height: h, ...seen(-12, 4, 190) };
    const at = (u: number, v: number) => {
      const [x, y, z] = outward({ turn: TURN }, [
        (u - 0.5) * (WIDE - 0.06),
        LIFT + (0.5 - v) * (TALL - 0.06),
        BACK + 0.03,
      ]);
      const k = (DISTANCE / (DISTANCE - z)) * (h / shot.span);
      return `${n(w / 2 + (x - shot.look[0]) * k)} ${n(h / 2 - (y - shot.look[1]) * k)}`;
    };
    const pane = `M${at(0, 0)}L${at(1, 0)}L${at(1, 1)}L${at(0, 1)}Z`;
    const streak = (u: number, wide: number, power: number) =>
      path(`M${at(u, 0)}L${at(u + wide, 0)}L${at(u + wide + 0.3, 1)}L${at(u + 0.3, 1)}Z`, [
        stop(0, white, power),
        stop(1, white, power * 0.15),
      ]);
    const pad = enamel(...side, 0.34);
    const arm = (from: Vec, to: Vec, a: number, b: number): Part => ({ shape: limb(from, to, a, b), paint: steel });
    return (
      photo(
        place(
          [
            arm([0.3, LIFT - 0.42, BACK - 0.05], [0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            arm([-0.3, LIFT - 0.42, BACK - 0.05], [-0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            {
              shape: posed(box(0.46, 3.2, 0.44, 0.1), { at: [0, -1.41, BACK - 1.45] }),
              paint: enamel(...side, 0.45),
            },
          ],
          { turn: TURN },
        ),
        shot,
      ) +
      // Dark enough for the points that come up before it.
      path(pane, [stop(0, [52, 72, 128], 0.9), stop(0.6, [26, 38, 82], 0.9), stop(1, [38, 56, 108], 0.86)]) +
      streak(0.06, 0.12, 0.3) +
      streak(0.24, 0.04, 0.26) +
      streak(0.6, 0.06, 0.2) +
      photo(
        place(
          [
            { shape: cut(framed(WIDE, TALL, 0.06), framed(WIDE - 0.09, TALL - 0.09, 0.3)), paint: pale },
            {
              shape: cut(
                posed(box(0.54, 0.36, 0.03), { at: [0, LIFT - 0.17, BACK + 0.03] }),
                posed(box(0.45, 0.27, 0.2), { at: [0, LIFT - 0.17, BACK + 0.03] }),
              ),
              paint: { ...pale, glow: [0.3, 0.32, 0.36] },
            },
            {
              shape: cut(
                framed(WIDE + 0.1, TALL + 0.1, 0.14),
                framed(WIDE - 0.07, TALL - 0.07, 0.5),
                posed(box(4, 2, 4), { at: [0, LIFT + 0.74, 0] }),
              ),
              paint: pad,
            },
          ],
          { turn: TURN },
        ),
        shot,
      )
    );
  };

const ringPaint = (side: Rgb) => enamel(...mix(side, [255, 120, 30], side[0] > 128 ? 0.35 : 0), 0.26);

/** The ring and what holds it: they shake by themselves. */
const hoop =
  (side: Rgb): Drawing =>
  (width, height) => {
    const paint = ringPaint(side);
    const parts: Part[] = [
      { shape: posed(ring(RING, 0.026), {}), paint },
      { shape: posed(box(0.24, 0.2, 0.05, 0.01), { at: [0, -0.05, BACK + 0.07] }), paint },
      { shape: posed(box(0.17, 0.05, 0.2, 0.01), { at: [0, -0.012, -RING - 0.06] }), paint },
    ];
    return photo(place(parts, { turn: TURN }), { width, height, ...seen(-16, -15.25, 106) });
  };

/** The net with the near half of the ring, which a ball falls behind. */
const meshes =
  (side: Rgb): Drawing =>
  (width, height) => {
    const near: Part = {
      shape: common(ring(RING, 0.026), (x, _y, z) => -(z * Math.cos(0.7) + x * Math.sin(0.7))),
      paint: ringPaint(side),
    };
    return photo(place([net(RING, 0), near], { turn: TURN }), { width, height, ...seen(0, 19, 40) });
  };

/** The same people on their feet. */
const cheering =
  (side: Rgb): Drawing =>
  (w, h) =>
    [0, 1, 2]
      .map((row) =>
        fans(
          w,
          side,
          { y: h * (0.36 + 0.17 * row), size: h * (0.13 + 0.035 * row), dark: 0.36 + 0.16 * row, cheering: 1 },
          9 + row,
        ),
      )
      .join('');

const both = (name: string, draw: (side: Rgb) => Drawing) =>
  Object.entries(SIDES).map(([colour, side]) => [name.replace('*', colour), draw(side)] as const);

export const pictures: Drawings = Object.fromEntries([
  ...both('throws_hall_*', hall),
  ...both('throws_crowd_*', cheering),
  ...both('throws_glass_*', glass),
  ...both('*Basket', hoop),
  ...both('*BasketNet', meshes),
]);
