/** Flip cards: fronts with a prize, backs, empty places. */
import { leatherCard } from './leatherCard';
import type { Drawing } from './drawing';
import { flipCard, panel } from './plates';
import { type Material, type Part, photo } from './solid/studio';
import { black, css, frame, glow, light, masked, mix, n, type Rgb, stop, wash, white } from './svg';

export const prizeCard =
  (hue: Rgb, parts: () => Part[], size = 0.66, metal?: Rgb): Drawing =>
  (w, h) =>
    flipCard(
      w,
      h,
      hue,
      photo(parts(), { width: w * size, height: h * size, margin: 0.01 }, (w * (1 - size)) / 2, h * (0.49 - size / 2)),
      metal,
    );

/** Back of a flip card: a pad of leather, lit from above. */
export const cardBack =
  (leather: Material, foil: Material): Drawing =>
  (w, h) =>
    photo(leatherCard(leather, foil), { width: w, height: h, span: 2.02, look: [0, 0], distance: 30 }) +
    masked(
      light(glow(w * 0.3, h * 0.2, w * 0.8, h * 0.5, [255, 214, 160], 0.2)) +
        wash(0, h * 0.4, w, h * 0.6, [stop(0, black, 0), stop(1, black, 0.4)]),
      `<g fill="#fff">${frame(w * 0.045, w * 0.045, w * 0.91, h - w * 0.09, w * 0.06)}</g>`,
    );

export const emptyCard =
  (metal: Rgb, ground: Rgb = [20, 21, 30]): Drawing =>
  (w, h) => {
    const m = w * 0.012;
    return (
      panel(m, m, w - m * 2, h - m * 2, {
        round: w * 0.095,
        rim: w * 0.022,
        metal: mix(metal, black, 0.2),
        face: [stop(0, mix(ground, black, 0.45)), stop(0.12, ground), stop(1, mix(ground, white, 0.09))],
      }) +
      `<g fill="none" stroke="${css(metal)}" stroke-opacity="0.28" stroke-width="${n(w * 0.008)}" stroke-dasharray="${n(w * 0.05)} ${n(w * 0.035)}">${frame(w * 0.1, w * 0.1, w * 0.8, h - w * 0.2, w * 0.05)}</g>`
    );
  };
