/** The hall in which the throws of a play are shown: its people, its floor, its basket. */
import { net } from '../courtside';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../lens';
import { enamel } from '../solid/materials';
import { box, common, cut, limb, outward, posed, ring, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place } from '../solid/studio';
import { black, clipped, css, dice, glow, light, line, mix, n, path, type Rgb, stop, wash, white } from '../svg';

const SIDES = { blue: [14, 112, 214], red: [206, 20, 12] } as const satisfies Record<string, Rgb>;

// People and floor

/** Share of the width at which the basket stands; wide screens show what lies beyond it. */
const BASKET = 0.5;
/** How light it is: the lamps shine on the basket, names and balls stand to the right of it. */
const litAt = (w: number, h: number, x: number) => Math.exp(-(((x - w * BASKET) / (h * 1.25)) ** 2));
const FLOOR = 0.67;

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

const dark = (side: Rgb, t = 0.14) => mix([11, 12, 18], side, t);

/** Who sits there wears the colour of the side that shoots; the light falls on the basket's end. */
const stands = (w: number, h: number, side: Rgb) => {
  const roll = dice(21);
  let out = wash(0, 0, w, h, [stop(0, dark(side, 0.06)), stop(0.6, dark(side, 0.3)), stop(1, dark(side, 0.2))]);
  for (let row = 0; row < 8; row++) {
    const t = row / 7,
      size = h * (0.032 + 0.05 * t),
      y = h * (-0.01 + 0.62 * t ** 1.2);
    for (let x = -size * roll(); x < w + size; x += size * 1.42) {
      const near = litAt(w, h, x);
      const lit = (0.3 + 0.7 * roll() ** 1.3) * (0.26 + 0.8 * near) * (0.55 + 0.45 * t);
      const dice3 = roll();
      const coat = dice3 < 0.64 ? side : dice3 < 0.84 ? mix(white, side, 0.18) : ([52, 56, 76] as const);
      out += fan(
        x + (roll() - 0.5) * size * 0.5,
        y + (roll() - 0.5) * size * 0.5,
        size,
        mix(dark(side), coat, Math.min(1, lit)),
        mix(dark(side), mix([224, 166, 132], side, 0.2), Math.min(1, lit)),
        roll() < 0.13 ? 1 : 0,
      );
    }
    out += wash(0, y + size * 1.3, w, size * 0.5, [stop(0, dark(side), 0.3), stop(1, dark(side), 0.85)]);
  }
  return out;
};

/** Boards that run towards the end line; the lane under the basket is painted. */
const floor = (w: number, h: number, side: Rgb) => {
  const y = h * FLOOR,
    vx = w * BASKET,
    vy = h * 0.42,
    foot = h * 1.02;
  const start = (y - vy) / (foot - vy);
  const to = (x: number, t: number) => `${n(vx + (x - vx) * t)} ${n(vy + (foot - vy) * t)}`;
  const strip = (a: number, b: number) => `M${to(a, start)}L${to(b, start)}L${to(b, 1)}L${to(a, 1)}Z`;
  const roll = dice(3);
  let planks = '';
  for (let x = vx - w * 1.6; x < vx + w * 2.6; x += h * 0.11)
    for (let t = start; t < 1;) {
      const next = Math.min(1, t + 0.12 + 0.3 * roll());
      planks += `<path d="M${to(x, t)}L${to(x + h * 0.11, t)}L${to(x + h * 0.11, next)}L${to(x, next)}Z" fill="${roll() < 0.5 ? '#fff' : '#000'}" fill-opacity="${n(0.02 + 0.08 * roll())}"/>`;
      t = next;
    }
  const lane = h * 1.02,
    arc = h * 2.9;
  const ground: Rgb = mix([198, 132, 74], side, 0.12);
  return clipped(
    wash(0, y, w, h - y, [
      stop(0, mix(ground, black, 0.66)),
      stop(0.3, mix(ground, black, 0.4)),
      stop(1, mix(ground, black, 0.22)),
    ]) +
      planks +
      path(strip(vx - lane, vx + lane), [stop(0, mix(side, black, 0.5), 0.9), stop(1, mix(side, black, 0.12), 0.82)]) +
      [-lane, lane, -arc, arc]
        .map((x) => path(strip(vx + x - h * 0.018, vx + x + h * 0.018), white, undefined, 'fill-opacity="0.8"'))
        .join('') +
      wash(0, y, w, h * 0.06, [stop(0, black, 0.6), stop(1, black, 0)]),
    `<rect x="0" y="${n(y)}" width="${w}" height="${n(h - y)}"/>`,
  );
};

const hall =
  (side: Rgb): Drawing =>
  (w, h) => {
    const y = h * FLOOR,
      x = w * BASKET,
      pale = mix(side, white, 0.5),
      deep = mix(side, black, 0.62),
      roll = dice(5);
    const lamps = Array.from({ length: 40 }, () => {
      const r = h * (0.012 + 0.026 * roll()),
        at = r + (w - 2 * r) * roll();
      return `<circle cx="${n(at)}" cy="${n(r + h * 0.5 * roll())}" r="${n(r)}" fill="${css(mix(pale, white, roll()))}" fill-opacity="${n((0.08 + 0.3 * roll()) * (0.2 + 0.8 * litAt(w, h, at)))}"/>`;
    }).join('');
    const shine = (from: number, wide: number, power: number) =>
      glow(x + h * from, h * 0.83, h * wide, h * 0.17, pale, power);
    return (
      outOfFocus(w, h, stands(w, h, side), h * 0.02) +
      light(lamps + glow(x, h * 0.3, h * 1.1, h * 0.5, mix(side, white, 0.3), 0.55)) +
      floor(w, h, side) +
      // Lit boards between people and floor, and their light on the wood.
      wash(0, y - h * 0.085, w, h * 0.09, [
        stop(0, mix(side, white, 0.4)),
        stop(0.14, mix(side, white, 0.08)),
        stop(0.7, mix(side, black, 0.25)),
        stop(1, mix(side, black, 0.7)),
      ]) +
      Array.from({ length: 14 }, (_, i) =>
        path(
          `M${n((w * (i + 0.3)) / 14)} ${n(y)}l${n(h * 0.07)} ${n(-h * 0.08)}h${n(h * 0.07)}l${n(-h * 0.07)} ${n(h * 0.08)}Z`,
          white,
          undefined,
          'fill-opacity="0.2"',
        ),
      ).join('') +
      light(
        shine(0, 0.7, 0.6) +
          shine(-0.62, 0.08, 0.5) +
          shine(0.5, 0.07, 0.45) +
          glow(x, y - h * 0.05, h * 1.4, h * 0.15, pale, 0.5),
      ) +
      wash(
        0,
        0,
        w,
        h,
        [
          stop(0, deep, 0.8),
          stop(0.26, deep, 0.5),
          stop(0.42, deep, 0),
          stop(BASKET + 0.05, deep, 0),
          stop(BASKET + 0.11, deep, 0.6),
          stop(BASKET + 0.2, deep, 0.76),
          stop(BASKET + 0.42, mix(side, black, 0.42), 0.66),
          stop(1, mix(side, black, 0.42), 0.66),
        ],
        [0, 0, 1, 0],
      )
    );
  };

// The basket, in metres around its ring; it stands at the left

const RING = 0.21,
  WIDE = 1.9,
  TALL = 1.14,
  LIFT = 0.42,
  BACK = -RING - 0.17;
const TURN: Vec = [6, 40, 0];
const DISTANCE = 5.2;
/** Pixels of the throws' documents for a metre. */
const METRE = 76;
const steel: Material = { colour: [0.2, 0.22, 0.28], metal: 1, rough: 0.32 };
const pale: Material = { colour: [0.82, 0.86, 0.94], rough: 0.3, glow: [0.06, 0.07, 0.09] };

/** What the documents show in a box of this size whose middle stands off the ring's. */
const seen = (x: number, y: number, tall: number) => ({
  span: tall / METRE,
  look: [x / METRE, -y / METRE] as const,
  distance: DISTANCE,
});

const framed = (w: number, h: number, d: number) => posed(box(w, h, d, 0.012), { at: [0, LIFT, BACK] });

const glass =
  (side: Rgb): Drawing =>
  (w, h) => {
    const shot = { width: w, height: h, ...seen(-12, -26, 130) };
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
              shape: posed(box(0.46, 1.1, 0.44, 0.1), { at: [0, -0.36, BACK - 1.45] }),
              paint: enamel(...mix(side, [8, 10, 24], 0.55), 0.45),
            },
            { shape: posed(box(0.74, 0.14, 0.9, 0.05), { at: [0, -0.9, BACK - 1.5] }), paint: steel },
          ],
          { turn: TURN },
        ),
        shot,
      ) +
      path(pane, [stop(0, [214, 228, 250], 0.42), stop(0.5, [160, 184, 222], 0.26), stop(1, [180, 200, 235], 0.36)]) +
      streak(0.08, 0.17, 0.42) +
      streak(0.31, 0.05, 0.36) +
      streak(0.56, 0.1, 0.2) +
      photo(
        place(
          [
            { shape: cut(framed(WIDE, TALL, 0.06), framed(WIDE - 0.09, TALL - 0.09, 0.3)), paint: pale },
            {
              shape: cut(
                posed(box(0.64, 0.48, 0.03), { at: [0, LIFT - 0.12, BACK + 0.03] }),
                posed(box(0.53, 0.37, 0.2), { at: [0, LIFT - 0.12, BACK + 0.03] }),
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
