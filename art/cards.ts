/** Flip cards: fronts with a prize, empty places. */
import type { Drawing } from './drawing';
import { flipCard, panel } from './plates';
import { type Part, photo } from './solid/studio';
import { black, css, frame, mix, n, type Rgb, stop, white } from './svg';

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
