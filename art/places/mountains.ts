/** The northern lights over the woods of Hoopvale; lanterns that the fans have let go rise towards them. */
import { cloud, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { ridge } from '../courts/woods';
import { css, dice, glow, light, mix, n, path, type Rgb, stop, white } from '../brushes/svg';
import type { Place } from '.';

/**
 * Stacks the scene from far to near: a sky painted point by point, stars, two ridges and the
 * lanterns. The sky covers its whole area, so it must come first, and the nearer ridge follows the
 * farther one to stand before it. Stars and lanterns take their places from dice with fixed seeds,
 * so the number and order of the rolls decide where things lie.
 */
const { exp, sin } = Math;

const curtains = (w: number, h: number, tint: Rgb, hot: Rgb) =>
  painting(w, 0, h, (x, y) => {
    const [u, v] = [x / w, y / h];
    let colour = mix([6, 12, 34], [16, 52, 66], smooth(0, 0.8, v));
    for (const i of [0, 1, 2]) {
      // Its lower edge is sharp and winds; from there rays rise and grow faint.
      const edge = 0.5 - 0.13 * i + 0.09 * sin(u * (5 + 2 * i) + 2.2 * i) + 0.05 * sin(u * 13 + i);
      const above = edge - v;
      const ray = 0.35 + 0.85 * cloud(u * (44 - 9 * i) + 3 * above, i * 7);
      // Above the edge the light fades slowly, below it almost at once: with a ray of 1 it is
      // still 0.61 at 0.1 of the height above, but 0.004 at 0.1 below.
      const bright = above > 0 ? exp(-above / (0.2 * ray)) : exp(above / 0.018);
      colour = mix(
        colour,
        mix(tint, i === 1 ? [60, 220, 210] : hot, 0.3 + 0.3 * smooth(0.2, 0, above)),
        0.8 * bright * ray,
      );
    }
    return colour;
  });

const stars = (w: number, h: number) => {
  const roll = dice(21);
  return Array.from({ length: 90 }, () => {
    // The third power keeps most stars near the smallest size, with a few large ones.
    const [x, y, r] = [w * roll(), h * 0.6 * roll(), h * (0.0012 + 0.0024 * roll() ** 3)];
    return `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${css(white)}" fill-opacity="${n(0.4 + 0.5 * roll())}"/>`;
  }).join('');
};

/** Paper with a flame in it, wider at the top. */
const lantern = (x: number, y: number, size: number) =>
  light(glow(x, y, size * 3.4, size * 3.4, [255, 150, 60], 0.7)) +
  path(
    `M${n(x - size * 0.36)} ${n(y + size * 0.6)}L${n(x - size * 0.52)} ${n(y - size * 0.4)}Q${n(x)} ${n(y - size)} ${n(x + size * 0.52)} ${n(y - size * 0.4)}L${n(x + size * 0.36)} ${n(y + size * 0.6)}Z`,
    [stop(0, [236, 112, 40]), stop(0.6, [255, 176, 84]), stop(1, [255, 240, 190])],
  );

export const mountains: Place = (w, h, { tint, hot }) => {
  const roll = dice(17);
  const lanterns = Array.from({ length: 24 }, (_, i) => {
    // It grows with i, and so does the size, from 0.014 to about 0.042 of the height; the largest
    // lanterns are therefore painted last, over the smaller.
    const far = i / 24;
    // They leave the middle to the trophy.
    const x = i % 2 ? 0.34 * roll() : 1 - 0.34 * roll();
    return lantern(w * x, h * (0.08 + 0.62 * roll()), h * (0.014 + 0.03 * far ** 2));
  });
  const mist = mix(tint, [60, 130, 130], 0.5);
  return (
    curtains(w, h, tint, hot) +
    stars(w, h) +
    ridge(w, { y: h * 0.66, lift: h * 0.07, grow: 0, wood: mix([16, 50, 60], tint, 0.2), mist, seed: 4, foot: h }) +
    ridge(w, { y: h * 0.78, lift: h * 0.06, grow: h * 0.1, wood: [8, 30, 32], mist, seed: 9, foot: h }) +
    lanterns.join('')
  );
};
