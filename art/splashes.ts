/** Bursts of light in the colours of a competition. */
import type { Drawing } from './drawing';
import { dice, glow, masked, mix, n, rays, type Rgb, smoke, sparks, white } from './brushes/svg';

/**
 * `hole` is where the pieces begin, as a share of the picture's width and height counted from the
 * middle; it has to stay below 0.46, where they end.
 */
export const confetti = (w: number, h: number, colour: Rgb, count: number, hole: number, seed = 9) => {
  // Six rolls go into each piece in a fixed order, so one roll more or fewer shifts every later
  // piece.
  const roll = dice(seed);
  let out = '';
  for (let i = 0; i < count; i++) {
    // The way out is taken of the width across and of the height down, so a wide picture gets an
    // oval ring.
    const a = roll() * Math.PI * 2,
      r = hole + (0.46 - hole) * roll(),
      s = h * (0.01 + roll() * 0.014);
    // Turned about its own origin first, then moved into place. Pieces fade outwards: with a hole
    // of 0.2, a roll of 0.5 gives r 0.33 and opacity 0.62.
    out += `<rect x="${n(-s)}" y="${n(-s / 2)}" width="${n(s * 2)}" height="${n(s * (0.4 + roll()))}" rx="${n(s * 0.15)}" fill="rgb(${mix(colour, white, roll() * 0.8).map(Math.round)})" opacity="${n(0.95 - r)}" transform="translate(${n(w / 2 + Math.cos(a) * r * w)} ${n(h / 2 + Math.sin(a) * r * h)}) rotate(${n(roll() * 180)})"/>`;
  }
  return out;
};

/** Round burst with an empty middle: a trophy stands there. */
export const burst =
  (tint: Rgb): Drawing =>
  (w, h) =>
    masked(
      rays(w / 2, h / 2, w * 0.5, mix(tint, white, 0.25), 1.1, 26) + glow(w / 2, h / 2, w * 0.48, h * 0.48, tint, 0.9),
      `<rect width="${w}" height="${h}" fill="#fff"/>` + glow(w / 2, h / 2, w * 0.2, h * 0.2, [0, 0, 0], 0.8),
    ) + confetti(w, h, tint, 46, 0.2);

/** Light and smoke spreading from the foot in the middle. */
export const splash =
  (tint: Rgb): Drawing =>
  (w, h) =>
    masked(
      rays(w / 2, h * 0.86, w * 0.5, mix(tint, white, 0.3), 0.9, 34, 0.8) +
        smoke(w, h, mix(tint, white, 0.14), glow(w * 0.5, h * 0.8, w * 0.5, h * 0.62, white, 1.5), {
          strength: 1.1,
          size: 0.4,
          seed: 5,
        }) +
        glow(w / 2, h * 0.86, w * 0.44, h * 0.4, tint, 1) +
        glow(w / 2, h * 0.88, w * 0.2, h * 0.18, mix(tint, white, 0.6), 0.9) +
        sparks(w * 0.14, h * 0.12, w * 0.72, h * 0.66, 30, mix(tint, white, 0.4), h * 0.011) +
        confetti(w, h, tint, 60, 0.1, 4),
      glow(w / 2, h * 0.52, w * 0.56, h * 0.48, white, 3),
    );
