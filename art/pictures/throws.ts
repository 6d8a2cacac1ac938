/** The hall in which the throws of a play are shown: its people, its floor, its basket. */
import { fansAround } from '../crowds/fans';
import { net } from '../things/courtside';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { enamel } from '../solid/materials';
import { box, common, cut, limb, outward, posed, ring, type Vec } from '../solid/shapes';
import { type Material, type Part, photo, place, rgb } from '../solid/studio';
import { beam, black, glow, light, masked, mix, n, path, type Rgb, rimLit, stop, wash, white } from '../brushes/svg';

const SIDES = { blue: [14, 112, 214], red: [206, 20, 12] } as const satisfies Record<string, Rgb>;

// The hall behind the basket

export const lampOf = ([red]: Rgb): Rgb => (red > 128 ? [255, 176, 112] : [196, 228, 255]);

/** Somebody in this hall: its lamps draw his edges, the light of the court the ones behind him. */
export const inTheHall = (w: number, h: number, content: string, front: Rgb, back: Rgb) =>
  rimLit(w, h, rimLit(w, h, content, back, -h / 110, h / 320), front, h / 90, h / 130);

/** The lamps shine from behind the basket at the left towards the shooter, the spectators sit in the dark: who throws is the brightest. */
const hall =
  (side: Rgb): Drawing =>
  (w, h) => {
    const lamp = lampOf(side),
      night = mix(side, black, 0.84);
    const people = fansAround(w, h, {
      sides: [side, side],
      lamp: rgb(...lamp),
      foot: 1.38,
      bow: 0.06,
      rows: 6,
      sizes: [0.75, 0.16],
      dusk: 0.5,
    });
    const ray = (x: number, wide: number, power: number) =>
      beam(w * x, 0, h * 0.1, w * (x + 0.1), h * 1.15, h * wide, lamp, power, 0.05);
    const lit =
      outOfFocus(w, h, people, h * 0.012) +
      wash(0, 0, w, h, [stop(0, night, 0.36), stop(0.5, night, 0.46), stop(1, night, 0.8)]) +
      light(
        wash(0, 0, w, h, [stop(0, side, 0.4), stop(0.6, side, 0.24), stop(1, side, 0.1)]) +
          ray(0.21, 0.8, 0.8) +
          ray(0.33, 0.7, 0.7) +
          glow(w * 0.27, 0, h * 1.2, h * 0.5, lamp, 0.8),
      );
    return masked(
      lit,
      wash(0, 0, w, h, [stop(0.3, white), stop(0.55, white, 0.76), stop(1, white, 0.5)], [0, 0, 1, 0]),
    );
  };

// The basket, in metres around its ring; it stands at the left

const RING = 0.21,
  WIDE = 1.9,
  TALL = 1,
  LIFT = 0.35,
  BACK = -RING - 0.17;
/** Seen along its board, a little from above. */
const TURN: Vec = [14, 68, 13];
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
    const shot = { width: w, height: h, ...seen(-40, 4, 190) };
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
    const pad = enamel(...mix(side, black, 0.25), 0.34);
    const arm = (from: Vec, to: Vec, a: number, b: number): Part => ({ shape: limb(from, to, a, b), paint: steel });
    return (
      photo(
        place(
          [
            arm([0.3, LIFT - 0.42, BACK - 0.05], [0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            arm([-0.3, LIFT - 0.42, BACK - 0.05], [-0.14, -0.16, BACK - 1.3], 0.06, 0.07),
            {
              shape: posed(box(0.46, 3.2, 0.44, 0.1), { at: [0, -1.41, BACK - 1.45] }),
              paint: enamel(...mix(side, black, 0.45), 0.45),
            },
          ],
          { turn: TURN },
        ),
        shot,
      ) +
      path(pane, [stop(0, [52, 72, 128], 0.62), stop(0.6, [26, 38, 82], 0.66), stop(1, [38, 56, 108], 0.6)]) +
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

/** The hall's lamps shine on it from behind. */
const gilt = (w: number, h: number, content: string) => rimLit(w, h, content, [255, 240, 214], 0, h / 60);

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
    return gilt(width, height, photo(place(parts, { turn: TURN }), { width, height, ...seen(-16, -15.25, 106) }));
  };

/** The net as it swings up, wide open, when a ball has fallen through. */
const flared = ({ shape, ...rest }: Part): Part => ({
  ...rest,
  shape: (x, y, z) => {
    const open = 1 + 16 * Math.min(0, y) ** 2;
    return shape(x / open, y / 0.7, z / open) * 0.5;
  },
  paint: { colour: [1, 0.96, 0.88], rough: 0.8, glow: [0.6, 0.5, 0.36] },
  reach: 0.6,
});

/** With the near half of the ring, which a ball falls behind. */
const meshes =
  (side: Rgb, strings: Part, box: ReturnType<typeof seen>): Drawing =>
  (width, height) => {
    const near: Part = {
      shape: common(ring(RING, 0.026), (...at) => -outward({ turn: TURN }, at)[2]),
      paint: ringPaint(side),
    };
    return gilt(width, height, photo(place([strings, near], { turn: TURN }), { width, height, ...box }));
  };

/** In the light that bursts from it. */
const flare =
  (side: Rgb): Drawing =>
  (w, h) => {
    const burst = (size: number, colour: Rgb, power: number) =>
      glow(w / 2, h / 2, (w / 2) * size, (h / 2) * size, colour, power);
    return (
      burst(1, [255, 150, 40], 0.8) +
      burst(0.7, [255, 206, 120], 0.9) +
      burst(0.4, [255, 250, 232], 1) +
      meshes(side, flared(net(RING, 0)), seen(0, 10, 80))(w, h)
    );
  };

/** The same people on their feet. */
const cheering =
  (side: Rgb): Drawing =>
  (w, h) =>
    fansAround(w, h, {
      sides: [side, side],
      lamp: rgb(...lampOf(side)),
      foot: 1.05,
      bow: 0,
      rows: 4,
      sizes: [0.55, 0],
      dusk: 0.6,
    });

/** Of a camera in the stands. */
const flash: Drawing = (w) => {
  const star = (x: number, y: number) => glow(w / 2, w / 2, w * x, w * y, white);
  return glow(w / 2, w / 2, w / 2, w / 2, [214, 232, 255], 0.8) + star(0.5, 0.04) + star(0.04, 0.46) + star(0.18, 0.18);
};

/** The ball flies at its left end. */
const streak: Drawing = (w, h) => {
  const tail = (wide: number, colour: Rgb) => beam(0, 0, h * wide, 0, w, h * wide * 0.4, colour, 1, 0);
  return `<g transform="translate(0 ${h / 2}) rotate(-90)">${tail(1, [255, 116, 16])}${tail(0.9, [255, 170, 50])}${tail(0.6, [255, 244, 206])}</g>`;
};

const both = (name: string, draw: (side: Rgb) => Drawing) =>
  Object.entries(SIDES).map(([colour, side]) => [name.replace('*', colour), draw(side)] as const);

export const pictures: Drawings = {
  throws_flash: flash,
  throws_streak: streak,
  ...Object.fromEntries([
    ...both('throws_hall_*', hall),
    ...both('throws_crowd_*', cheering),
    ...both('throws_glass_*', glass),
    ...both('*Basket', hoop),
    ...both('*BasketNet', (side) => meshes(side, net(RING, 0), seen(0, 19, 40))),
    ...both('*BasketNetFlared', flare),
  ]),
};
