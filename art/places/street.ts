/** A street of the old town on the night its club has won: lit windows, pennants from house to house, the smoke of flares. */
import { chance, clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { black, dice, glow, light, line, mix, n, path, type Rgb, white } from '../brushes/svg';
import type { Place } from '.';

const { abs, floor, max, min } = Math;

/** Where it ends, as a share of the height. */
const HORIZON = 0.66;
/** Half its width and the width of a house, in windows. */
const HALF = 3.2;
const HOUSE = 5;

const warm: Rgb = [255, 190, 104];

const houses = (w: number, h: number, tint: Rgb, hot: Rgb) =>
  painting(w, 0, h, (x, y) => {
    const u = (x - w / 2) / (w / 2),
      side = u < 0 ? 0 : 1,
      away = HALF / max(0.02, abs(u));
    const along = away * 1.6 + side * 2.4,
      up = ((h * HORIZON - y) / h) * away * 1.5;
    const house = floor(along / HOUSE) + side * 50;
    const haze = smooth(5, 18, away);
    const smoke = smooth(0.3, 0.75, clouds((x / w) * 5, (y / h) * 3.4));
    const sky = mix(mix([16, 10, 26], tint, 0.06 + 0.4 * (y / h)), hot, 0.3 * smoke * smooth(0.1, 0.8, y / h));
    const roof = 7 + 5 * chance(house, 3);
    if (up > roof || up < -1.5) return sky;
    const wall = mix(mix([70, 48, 54], [112, 74, 60], chance(house, 8)), tint, 0.34);
    const shade = 0.2 + 0.5 * smooth(8, 0, up);
    let colour = mix(black, wall, shade);
    if (up > roof - 0.3) colour = mix(colour, hot, 0.35);
    const [i, j] = [floor(along), floor(up / 1.7)],
      [a, b] = [along - i, up / 1.7 - j];
    const isJoint = (along / HOUSE) % 1 < 0.03;
    if (!isJoint && up > 0.4 && up < roof - 0.7 && abs(a - 0.5) < 0.26 && abs(b - 0.5) < 0.33) {
      const isLit = chance(i + side * 70, j + 5) < 0.62;
      const frame = abs(a - 0.5) < 0.025 || abs(b - 0.58) < 0.02;
      colour = isLit && !frame ? mix(warm, white, 0.3 * chance(i, j)) : mix(colour, black, 0.5);
    }
    // The far end is dark above the flares: gold that is held up stands out from it.
    const air = mix(mix(mix(tint, black, 0.3), hot, 0.5 * smoke), [14, 12, 34], 0.92 * smooth(0.7, 0.42, y / h));
    return mix(colour, air, min(0.92, 0.14 * smoke * smooth(8, 0, up) + haze));
  });

/** Small flags on a line across the street. */
const pennants = (w: number, y: number, sag: number, size: number, tint: Rgb) => {
  const hang = (t: number) => y + sag * (1 - (2 * t - 1) ** 2);
  const count = 21;
  const flags = Array.from({ length: count }, (_, i) => {
    const [a, b] = [(i + 0.16) / count, (i + 0.84) / count];
    const colour = i % 3 === 1 ? mix(white, tint, 0.12) : i % 3 ? ([255, 196, 70] as const) : mix(tint, white, 0.1);
    return path(
      `M${n(a * w)} ${n(hang(a))}L${n(b * w)} ${n(hang(b))}L${n(((a + b) / 2) * w + size * 0.12)} ${n(hang((a + b) / 2) + size)}Z`,
      mix(colour, black, 0.12 + 0.2 * chance(i, 4)),
    );
  });
  return line(`M0 ${n(y)}Q${n(w / 2)} ${n(y + 2 * sag)} ${n(w)} ${n(y)}`, [40, 20, 26], size * 0.07) + flags.join('');
};

/** Burning torches in the crowd, in a cloud of their own light. */
const flares = (w: number, h: number, hot: Rgb, tint: Rgb) => {
  const roll = dice(6);
  return light(
    [0.03, 0.16, 0.28, 0.72, 0.84, 0.97]
      .map((x) => {
        const y = h * (0.5 + 0.16 * roll());
        return (
          glow(w * x, y - h * 0.1, h * 0.4, h * 0.42, tint, 0.8) +
          glow(w * x, y, h * 0.13, h * 0.13, hot, 1) +
          glow(w * x, y, h * 0.05, h * 0.06, white, 1)
        );
      })
      .join(''),
  );
};

export const street: Place = (w, h, { tint, hot }) =>
  houses(w, h, tint, hot) +
  pennants(w, h * 0.1, h * 0.07, h * 0.055, tint) +
  pennants(w, h * 0.27, h * 0.05, h * 0.036, tint) +
  flares(w, h, hot, tint);
