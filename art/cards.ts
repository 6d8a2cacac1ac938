/** Flip cards: fronts with a prize, empty places. */
import type { Drawing } from './drawing';
import { flipCard, panel } from './plates';
import { polished } from './things/polish';
import { type Part, photo } from './solid/studio';
import { black, css, frame, glow, light, masked, mix, n, rays, type Rgb, stop, wash, white } from './brushes/svg';

/**
 * The picture takes the same share `size` of the card's width and height. Its left edge leaves
 * equal room on both sides, while its middle sits at 0.49 of the height, just above the card's
 * centre: with 0.66 it starts at 0.17 of the width and 0.16 of the height. `parts` is a function,
 * so the prize is built only when the card is drawn.
 */
export const prizeCard =
  (hue: Rgb, parts: () => Part[], size = 0.66, metal?: Rgb): Drawing =>
  (w, h) =>
    flipCard(
      w,
      h,
      hue,
      photo(
        polished(parts()),
        { width: w * size, height: h * size, margin: 0.01 },
        (w * (1 - size)) / 2,
        h * (0.49 - size / 2),
      ),
      metal,
    );

/** Where a card lies: lacquer of the cards' own backs, sunk in, with their rays in the dark. */
export const emptyCard =
  (metal: Rgb, ground: Rgb): Drawing =>
  (w, h) => {
    // `inner` is the margin `m` plus the rim's width, 0.012 + 0.022 = 0.034 of the width. The mask
    // below starts there, so rays and shadow stay off the metal; change the three together.
    const [m, inner] = [w * 0.012, w * 0.034];
    return (
      panel(m, m, w - m * 2, h - m * 2, {
        round: w * 0.095,
        rim: w * 0.022,
        metal: mix(metal, black, 0.2),
        face: [
          stop(0, mix(ground, black, 0.6)),
          stop(0.12, mix(ground, black, 0.25)),
          stop(1, mix(ground, white, 0.08)),
        ],
      }) +
      masked(
        light(
          rays(w / 2, h * 0.48, h * 0.72, mix(ground, white, 0.25), 0.8, 20) +
            glow(w / 2, h * 0.56, w * 0.62, h * 0.46, mix(ground, white, 0.16), 0.95),
        ) + wash(0, 0, w, h * 0.16, [stop(0, black, 0.6), stop(1, black, 0)]),
        `<g fill="#fff">${frame(inner, inner, w - inner * 2, h - inner * 2, w * 0.075)}</g>`,
      ) +
      `<g fill="none" stroke="${css(metal)}" stroke-opacity="0.4" stroke-width="${n(w * 0.01)}">${frame(w * 0.085, w * 0.085, w * 0.83, h - w * 0.17, w * 0.05)}</g>`
    );
  };
