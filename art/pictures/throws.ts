/** The hall in which the throws of a play are shown: its people, its floor, its basket. */
import { net } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { enamel } from '../solid/materials';
import { box, common, cut, limb, outward, posed, ring, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { black, clipped, beam, css, dice, glow, light, line, mix, n, path, type Rgb, stop, wash, white } from '../svg';

const SIDES = { blue: [14, 112, 214], red: [206, 20, 12] } as const satisfies Record<string, Rgb>;

// The stands, as someone sees them who sits on the floor behind the shooter and looks up at the ring

/** Share of the width at which the basket hangs; wide screens show what lies beyond it. */
const BASKET = 0.232;
/** Share of the width before which the shooter stands. */
const SHOOTER = 0.32;
/** How light it is: the lamps shine on the basket, names and balls stand to the right of it. */
const litAt = (w: number, h: number, x: number) => Math.exp(-(((x - w * BASKET) / (h * 2)) ** 2));
/** The stands run around the hall: towards the sides they come nearer, and rise. */
const bowedAt = (w: number, h: number, x: number) => h * 0.03 * ((x - w * 0.4) / (h * 1.5)) ** 2;

/** Someone in the stands; `up` are the arms. */
const fan = (x: number, y: number, size: number, coat: Rgb, face: Rgb, up = 0, lean = 0) =>
  (up
    ? [-1, 1]
        .map((k) =>
          line(
            `M${n(x + k * size * 0.5)} ${n(y + size * 0.62)}L${n(x + k * size * (0.78 + lean))} ${n(y - size * 0.2 * up)}L${n(x + k * size * (0.6 + lean))} ${n(y - size * 1.05 * up)}`,
            mix(coat, face, 0.35),
            size * 0.26,
          ),
        )
        .join('')
    : '') +
  path(
    `M${n(x - size * 0.72)} ${n(y + size * 2)}V${n(y + size * 0.8)}Q${n(x - size * 0.7)} ${n(y + size * 0.36)} ${n(x)} ${n(y + size * 0.36)}T${n(x + size * 0.72)} ${n(y + size * 0.8)}V${n(y + size * 2)}Z`,
    coat,
  ) +
  `<circle cx="${n(x)}" cy="${n(y)}" r="${n(size * 0.36)}" fill="${css(face)}"/>`;

/** Scarves and flags among the shirts. */
const GOLD: Rgb = [255, 196, 64];

const dark = (side: Rgb, t = 0.14) => mix([11, 12, 18], side, t);

interface Tier {
  top: number;
  foot: number;
  rows: number;
  /** Heads of the last row and of the first one, as shares of the height. */
  sizes: readonly [number, number];
  lit: number;
  seed: number;
}

const UPPER: Tier = { top: 0.1, foot: 0.31, rows: 5, sizes: [0.03, 0.042], lit: 0.62, seed: 21 };
const LOWER: Tier = { top: 0.44, foot: 1.02, rows: 6, sizes: [0.056, 0.12], lit: 1, seed: 8 };

/** Who sits there wears the colour of the side that shoots; stairs part the blocks. */
const tier = (w: number, h: number, side: Rgb, { top, foot, rows, sizes, lit: power, seed }: Tier) => {
  const roll = dice(seed);
  let out = '';
  for (let row = 0; row < rows; row++) {
    const t = row / (rows - 1),
      size = h * (sizes[0] + (sizes[1] - sizes[0]) * t),
      y = h * (top + (foot - top) * t ** 1.15);
    for (let x = -size * roll(); x < w + size; x += size * 1.46) {
      const lit = (0.44 + 0.66 * roll() ** 1.4) * (0.5 + 0.72 * litAt(w, h, x)) * power * (0.7 + 0.3 * t);
      const [which, aside, lower, arms] = [roll(), roll(), roll(), roll()];
      const fromStairs = Math.abs((((x - w * BASKET) / (h * (0.62 + 0.2 * t)) + 20.5) % 1) - 0.5);
      if (fromStairs < 0.05) continue;
      const coat =
        which < 0.5 ? side : which < 0.78 ? mix(white, side, 0.06) : which < 0.9 ? GOLD : ([54, 58, 80] as const);
      out += fan(
        x + (aside - 0.5) * size * 0.4,
        y - bowedAt(w, h, x) + (lower - 0.5) * size * 0.4,
        size,
        mix(dark(side), coat, Math.min(1, lit)),
        mix(dark(side), mix([232, 172, 136], side, 0.16), Math.min(1, lit)),
        arms < 0.16 ? 1 : 0,
      );
    }
    out += wash(0, y + size * 0.6, w, size * 0.9, [stop(0, dark(side), 0), stop(1, dark(side), 0.5)]);
  }
  return out;
};

/** A strip that follows the stands around the hall. */
const around = (w: number, h: number, from: number, to: number) => {
  const edge = (y: number, way: readonly number[]) =>
    way.map((i) => `${n((w * i) / 24)} ${n(h * y - bowedAt(w, h, (w * i) / 24))}`).join('L');
  const steps = Array.from({ length: 25 }, (_, i) => i);
  return `M${edge(from, steps)}L${edge(to, [...steps].reverse())}Z`;
};

/** Boards of light along the upper tier, and what they throw on those below. */
const ribbon = (w: number, h: number, side: Rgb) => {
  const [top, foot] = [0.345, 0.425];
  const marks = Array.from({ length: 30 }, (_, i) => {
    const x = (w * (i + 0.3)) / 30,
      y = h * foot - bowedAt(w, h, x),
      lean = x < w * BASKET ? 1 : -1;
    return path(
      `M${n(x)} ${n(y)}l${n(lean * h * 0.05)} ${n(-h * 0.04)}l${n(-lean * h * 0.05)} ${n(-h * 0.04)}h${n(h * 0.05)}l${n(lean * h * 0.05)} ${n(h * 0.04)}l${n(-lean * h * 0.05)} ${n(h * 0.04)}Z`,
      white,
      undefined,
      `fill-opacity="${i % 3 ? 0.12 : 0.42}"`,
    );
  }).join('');
  return (
    path(around(w, h, top - 0.025, foot + 0.03), dark(side, 0.08)) +
    path(around(w, h, top, foot), [stop(0, mix(side, white, 0.34)), stop(0.4, side), stop(1, mix(side, black, 0.4))]) +
    clipped(marks, path(around(w, h, top, foot), white))
  );
};

/** Lamps under the roof; what they light stands below them. */
const roof = (w: number, h: number, side: Rgb) => {
  const pale = mix(side, white, 0.62);
  return Array.from({ length: 13 }, (_, i) => {
    const x = w * BASKET + (i - 3) * h * 0.52,
      y = h * 0.045 - bowedAt(w, h, x) * 0.5,
      near = 0.24 + 0.76 * litAt(w, h, x);
    return (
      beam(x, y, h * 0.03, w * BASKET + (x - w * BASKET) * 0.66, h * 1.04, h * 0.5, pale, 0.3 * near, 0.1) +
      glow(x, y, h * 0.2, h * 0.13, pale, 0.75 * near) +
      glow(x, y, h * 0.07, h * 0.04, white, near)
    );
  }).join('');
};

/** Where the floor begins, as a share of the height. */
const GROUND = 0.8;

/** Polished boards that run away from the shooter, boards of light around them, the lamps in their varnish. */
const floor = (w: number, h: number, side: Rgb) => {
  const top = h * GROUND,
    tall = h - top,
    wood = mix([172, 108, 60], side, 0.2);
  const seams = Array.from({ length: 81 }, (_, i) => {
    const x = w * BASKET + (i - 40) * h * 0.09;
    return line(`M${n(x)} ${n(top)}L${n(w * BASKET + (x - w * BASKET) * 3.4)} ${h}`, [40, 18, 14], h * 0.004, 0.34);
  });
  const lamps = Array.from({ length: 13 }, (_, i) =>
    glow(w * BASKET + (i - 3) * h * 0.52, top + tall * 0.5, h * 0.16, tall * 0.6, mix(side, white, 0.7), 0.42),
  );
  return (
    wash(0, top - h * 0.075, w, h * 0.08, [
      stop(0, mix(side, white, 0.5)),
      stop(0.14, mix(side, white, 0.16)),
      stop(1, mix(side, black, 0.55)),
    ]) +
    wash(0, top, w, tall, [stop(0, mix(wood, black, 0.5)), stop(1, mix(wood, black, 0.08))]) +
    seams.join('') +
    wash(0, top + tall * 0.2, w, tall * 0.09, [stop(0, white, 0.7), stop(1, white, 0.5)]) +
    light(lamps.join(''))
  );
};

const hall =
  (side: Rgb): Drawing =>
  (w, h) => {
    const deep = mix(side, black, 0.68),
      under = mix(side, [10, 11, 20], 0.84);
    const people =
      wash(0, 0, w, h, [stop(0, dark(side, 0.03)), stop(0.34, dark(side, 0.2)), stop(1, dark(side, 0.12))]) +
      tier(w, h, side, UPPER) +
      tier(w, h, side, LOWER);
    return (
      outOfFocus(w, h, people, h * 0.008) +
      outOfFocus(w, h, ribbon(w, h, side), h * 0.005) +
      outOfFocus(w, h, floor(w, h, side), h * 0.004) +
      light(
        glow(w * BASKET, h * 0.42, h * 2.2, h * 0.2, mix(side, white, 0.2), 0.5) +
          glow(w * BASKET, h * 0.62, h * 1.1, h * 0.6, mix(side, white, 0.3), 0.4) +
          roof(w, h, side),
      ) +
      wash(
        0,
        0,
        w,
        h,
        [
          stop(0, deep, 0.8),
          stop(0.1, deep, 0.4),
          stop(0.17, deep, 0),
          stop(BASKET + 0.1, deep, 0),
          stop(BASKET + 0.15, under, 0.5),
          stop(BASKET + 0.22, under, 0.74),
          stop(1, under, 0.74),
        ],
        [0, 0, 1, 0],
      ) +
      light(
        beam(w * 0.33, 0, h * 0.05, w * SHOOTER, h, h * 0.5, mix(side, white, 0.6), 1, 0.5) +
          glow(w * SHOOTER, h * 0.46, h * 0.62, h * 0.54, mix(side, white, 0.4), 1),
      )
    );
  };

// The basket, in metres around its ring; it stands at the left

const RING = 0.21,
  WIDE = 1.9,
  TALL = 1,
  LIFT = 0.35,
  BACK = -RING - 0.17;
const TURN: Vec = [6, 40, 0];
const DISTANCE = 5.2;
/** Pixels of the throws' documents for a metre. */
const METRE = 76;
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
            arm([0.34, LIFT + 0.3, BACK - 0.05], [0.16, 0.1, BACK - 1.3], 0.05, 0.06),
            arm([-0.34, LIFT + 0.3, BACK - 0.05], [-0.16, 0.1, BACK - 1.3], 0.05, 0.06),
            arm([0.3, LIFT - 0.42, BACK - 0.05], [0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            arm([-0.3, LIFT - 0.42, BACK - 0.05], [-0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            {
              shape: posed(box(0.46, 3.2, 0.44, 0.1), { at: [0, -1.41, BACK - 1.45] }),
              paint: enamel(...mix(side, [8, 10, 24], 0.55), 0.45),
            },
          ],
          { turn: TURN },
        ),
        shot,
      ) +
      // Dark enough for the points that come up before it.
      path(pane, [stop(0, [70, 82, 112], 0.5), stop(0.5, [34, 42, 66], 0.5), stop(1, [96, 112, 146], 0.4)]) +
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

/** On their feet: arms in the air, scarves held up with both hands. */
const cheering =
  (side: Rgb): Drawing =>
  (w, h) => {
    const roll = dice(9);
    let out = '';
    for (const row of [0, 1, 2]) {
      const size = h * (0.13 + 0.035 * row);
      for (let x = size * roll(); x < w - size * 0.5; x += size * (1.35 + 0.45 * roll())) {
        const lit = (0.5 + 0.5 * litAt(w, h * 3, x)) * (0.5 + 0.5 * roll()) * (0.55 + 0.2 * row);
        const which = roll(),
          y = h * (0.36 + 0.17 * row + 0.09 * roll());
        const coat = which < 0.6 ? side : which < 0.84 ? mix(white, side, 0.1) : ([62, 68, 92] as const);
        const at = (colour: Rgb) => mix(dark(side), colour, lit);
        out += fan(x, y, size, at(coat), at(mix([236, 178, 142], side, 0.12)), 0.9 + 0.4 * roll(), 0.3 * roll() - 0.12);
        if (roll() < 0.26)
          out += line(
            `M${n(x - size * 1.1)} ${n(y - size * 1.02)}Q${n(x)} ${n(y - size * 0.72)} ${n(x + size * 1.1)} ${n(y - size * 1.02)}`,
            at(roll() < 0.5 ? white : mix(side, white, 0.3)),
            size * 0.42,
          );
      }
    }
    return outOfFocus(w, h, out, h * 0.02);
  };

const both = (name: string, draw: (side: Rgb) => Drawing) =>
  Object.entries(SIDES).map(([colour, side]) => [name.replace('*', colour), draw(side)] as const);

export const pictures: Drawings = Object.fromEntries([
  ...both('throws_hall_*', hall),
  ...both('throws_crowd_*', cheering),
  ...both('throws_glass_*', glass),
  ...both('*Basket', hoop),
  ...both('*BasketNet', meshes),
]);
