/** The game's sign with the light behind its ball, which parts it from the mountains and from the sky. */
import { css, glow, light, n, type Rgb, soft } from './brushes/svg';
import { photo } from './solid/studio';
import { BEHIND, valley } from './things/valley';

const DISTANCE = 30;

const EVENING: Rgb = [255, 166, 46];

const lighter = (colour: Rgb): Rgb => colour.map((c) => 255 * Math.sqrt(c / 255)) as unknown as Rgb;

/** Light all around the edge of a ball with this radius; it ends at 1.4 of it. */
export const corona = (x: number, y: number, r: number, hue = EVENING) =>
  soft(`<circle cx="${n(x)}" cy="${n(y)}" r="${n(r * 1.03)}" fill="${css(lighter(hue))}"/>`, r * 0.13);

interface View {
  /** Height of the picture, and of its middle above the ball's, in radii of the ball. */
  span: number;
  middle: number;
  /** Of the light. */
  hue?: Rgb;
}

export const sign = (
  w: number,
  h: number,
  { span, middle, hue = EVENING }: View,
  ...[skin, land]: Parameters<typeof valley>
) => {
  const r = ((h / span) * DISTANCE) / (DISTANCE + BEHIND);
  const [x, y] = [w / 2, h / 2 + middle * r];
  return (
    light(glow(x, y, r * 2.1, r * 2.1, hue, 1) + corona(x, y, r, hue)) +
    photo(valley(skin, land), { width: w, height: h, span, look: [0, middle], distance: DISTANCE })
  );
};
