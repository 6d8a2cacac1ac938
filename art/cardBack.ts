/** The back of a flip card: facets of lacquer in a metal rim, the game's sign standing out of them. */
import type { Drawing } from './drawing';
import { smooth } from './brushes/noise';
import { sign } from './sign';
import { ball } from './things/props';
import type { Land } from './things/valley';
import { hypot, type Outline, plate } from './solid/shapes';
import { enamel } from './solid/materials';
import { type Material, type Part, photo } from './solid/studio';
import {
  black,
  frame,
  glow,
  light,
  masked,
  mix,
  n,
  path,
  rays,
  type Rgb,
  sparks,
  stop,
  wash,
  white,
} from './brushes/svg';

const { abs, atan2, max, min, PI } = Math;

const WIDE = 1.5,
  TALL = 2;
const sheet = (less: number, round: number): Outline => {
  const [w, h] = [WIDE / 2 - less - round, TALL / 2 - less - round];
  return (x, y) => {
    const [u, v] = [abs(x) - w, abs(y) - h];
    return hypot(max(u, 0), max(v, 0)) + min(max(u, v), 0) - round;
  };
};
const outer = sheet(0, 0.15),
  band = sheet(0.05, 0.11),
  face = sheet(0.085, 0.08);

/** Where the rays meet, behind the ball. */
const HEART = 0.14;
const RAYS = 22;
/** Height of the card, in the unit of the sign. */
const SPAN = 4.5;

interface Colours {
  rim: Material;
  /** Between the rim and the face. */
  band: Rgb;
  face: Rgb;
  /** Behind the ball. */
  shine: Rgb;
  /** Close to the ball. */
  dawn?: Rgb;
  ball: Material;
  land?: Land;
}

const ground = ({ rim, band: strip, face: lacquer }: Colours): Part[] => {
  const facet = (x: number, y: number) => ((atan2(y - HEART, x) / (2 * PI) + 1) * RAYS) % 1;
  const [bright, deep] = [lacquer, mix(lacquer, black, 0.3)].map((colour) => enamel(...colour, 0.3));
  return [
    { shape: plate(outer, 0.16, 0.035), paint: rim },
    { shape: plate(band, 0.19, 0.02), paint: enamel(...strip, 0.25) },
    {
      // Every ray is a roof with one lit side. It rises from the rim softly, or a frame would be seen in the rays.
      shape: (x, y, z) => {
        const d = face(x, y);
        if (d > 0.05 || abs(z) > 0.3) return max(d, abs(z) - 0.2, 0.01);
        const ridge = (1 - 2 * abs(facet(x, y) - 0.5)) * min(0.05, hypot(x, y - HEART) * 0.05);
        return max(d, abs(z) - 0.1 - ridge * smooth(0, 0.3, -d)) * 0.7;
      },
      paint: (x, y) => (facet(x, y) < 0.5 ? bright : deep),
    },
  ];
};

export const cardBack =
  (colours: Colours): Drawing =>
  (w, h) => {
    const { shine } = colours;
    const within = `<g fill="#fff">${frame(w * 0.06, w * 0.06, w * 0.88, h - w * 0.12, w * 0.05)}</g>`;
    return (
      photo(ground(colours), { width: w, height: h, span: 2.02, look: [0, 0], distance: 30 }) +
      masked(
        light(
          glow(w / 2, h * 0.42, w * 0.62, h * 0.46, shine, 0.95) +
            rays(w / 2, h * 0.43, w * 0.85, mix(shine, white, 0.5), 1, 22) +
            glow(w / 2, h * 0.43, w * 0.6, w * 0.6, mix(shine, white, 0.5), 0.95),
        ) +
          wash(0, h * 0.55, w, h * 0.45, [stop(0, black, 0), stop(1, black, 0.62)]) +
          wash(0, 0, w, h * 0.2, [stop(0, black, 0.3), stop(1, black, 0)]),
        within,
      ) +
      masked(
        sign(w, h, { span: SPAN, middle: -0.38, hue: colours.dawn }, ball(colours.ball), colours.land) +
          light(sparks(w * 0.1, h * 0.07, w * 0.8, h * 0.16, 9, mix(shine, white, 0.7), w * 0.007, 4)) +
          wash(0, h * 0.78, w, h * 0.22, [stop(0, black, 0), stop(1, black, 0.7)]),
        within,
      ) +
      masked(path(`M0 0H${n(w * 0.7)}L${n(w * 0.16)} ${n(h)}H0Z`, [stop(0, white, 0.16), stop(0.7, white, 0)]), within)
    );
  };
