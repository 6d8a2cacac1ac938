/** Flip cards: fronts with a prize, backs, empty places. */
import type { Drawing } from './drawing';
import { flipCard, panel } from './plates';
import { type Part, photo } from './solid/studio';
import { black, css, frame, glow, light, masked, mix, n, type Rgb, soft, stop, white } from './svg';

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

/** Back of a flip card: facets in the action colour around the game's sign. */
export const cardBack =
  (colour: Rgb, sign: () => Part[]): Drawing =>
  (w, h) => {
    const m = w * 0.012,
      r = w * 0.095,
      inner = w * 0.06,
      cx = w / 2,
      cy = h / 2;
    let facets = '';
    for (let i = 0; i < 16; i++) {
      const a = (i / 16) * Math.PI * 2,
        b = ((i + 1) / 16) * Math.PI * 2,
        far = h * 0.8;
      facets += `<path d="M${cx} ${cy}L${n(cx + Math.cos(a) * far)} ${n(cy + Math.sin(a) * far)}L${n(cx + Math.cos(b) * far)} ${n(cy + Math.sin(b) * far)}Z" fill="${css(i % 2 ? white : black)}" fill-opacity="${i % 2 ? 0.07 : 0.06}"/>`;
    }
    return (
      panel(m, m, w - m * 2, h - m * 2, {
        round: r,
        rim: w * 0.03,
        metal: mix(colour, [40, 20, 20], 0.62),
        face: [stop(0, mix(colour, white, 0.34)), stop(0.5, colour), stop(1, mix(colour, black, 0.42))],
      }) +
      masked(
        facets + light(glow(cx, cy, w * 0.5, h * 0.36, mix(colour, [255, 220, 120], 0.6), 0.8)),
        `<g fill="#fff">${frame(inner, inner, w - inner * 2, h - inner * 2, r * 0.7)}</g>`,
      ) +
      `<g fill="none" stroke="${css(mix(colour, white, 0.65))}" stroke-opacity="0.75" stroke-width="${n(w * 0.01)}">${frame(inner * 1.5, inner * 1.5, w - inner * 3, h - inner * 3, r * 0.55)}</g>` +
      soft(
        `<ellipse cx="${cx}" cy="${n(h * 0.66)}" rx="${n(w * 0.26)}" ry="${n(h * 0.025)}" fill="#000" opacity="0.5"/>`,
        w * 0.02,
      ) +
      photo(sign(), { width: w * 0.8, height: h * 0.52 }, w * 0.1, h * 0.225)
    );
  };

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
