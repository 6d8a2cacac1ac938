/** Opening of a gift: swishes around the box, sparks out of it, light behind. */
import type { Drawing, Drawings } from '../drawing';
import { dice, glow, line, masked, mix, n, path, rays, type Rgb, stop, wash, white } from '../brushes/svg';

/** Curved stroke of light that sweeps around a box; both ends fade. */
const swish =
  (behind: boolean): Drawing =>
  (w, h) => {
    const y = behind ? 0.24 : 0.76;
    const arc = (k: number) => {
      // The bow moves the control point, and the curve's middle goes only halfway to it: in front,
      // stroke 0 has its control at 1.06h but passes 0.73h; behind, the two are -0.06h and 0.27h.
      const bow = (behind ? -1 : 1) * h * (0.3 + k * 0.04);
      const [a, b] = [h * (0.5 - (behind ? -1 : 1) * 0.16), h * (0.5 + (behind ? 1 : -1) * 0.04)];
      return `M${n(w * (0.06 + k * 0.02))} ${n(a)}Q${n(w * 0.5)} ${n(h * y + bow)} ${n(w * (0.94 - k * 0.02))} ${n(b)}`;
    };
    // Hides the blunt ends of the strokes: the widest begins at 0.06w, where the mask lets nothing
    // through yet, and ends at 0.94w, after it has closed again at 0.93w.
    const fade = wash(
      0,
      0,
      w,
      h,
      [
        stop(0, white, 0),
        stop(0.08, white, 0),
        stop(0.3, white),
        stop(0.72, white),
        stop(0.93, white, 0),
        stop(1, white, 0),
      ],
      [0, 0, 1, 0],
    );
    return masked(
      line(arc(0), [255, 170, 40], h * 0.2, 0.22) +
        line(arc(0), [255, 196, 70], h * 0.12, 0.45) +
        line(arc(1), [255, 226, 140], h * 0.06, 0.8) +
        line(arc(2), [255, 252, 236], h * 0.026, 1),
      fade,
    );
  };

/** Sparks that shoot up out of an opening at the lower middle. */
const fountain =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const roll = dice(31);
    const [cx, cy] = [w * 0.5, h * 0.9];
    let out = '';
    for (let i = 0; i < 70; i++) {
      // Up is a negative angle because y grows downwards. Each spark takes four rolls from one
      // sequence, so another roll in this loop would shift the sparks that follow.
      const a = -Math.PI / 2 + (roll() - 0.5) * 1.5;
      // The power below one pushes sparks outwards: a roll of 0.5 gives 0.56h instead of 0.48h.
      // The longest flight, 0.82h from a start at 0.9h, still ends inside the picture.
      const far = h * (0.14 + 0.68 * roll() ** 0.7);
      const [x, y] = [cx + Math.cos(a) * far * 0.62, cy + Math.sin(a) * far];
      const r = h * (0.004 + 0.012 * roll() ** 2);
      out +=
        glow(x, y, r * 5, r * 5, tint, 0.7) +
        path(
          `M${n(x)} ${n(y - r * 2.4)}l${n(r * 0.6)} ${n(r * 1.8)}l${n(r * 1.8)} ${n(r * 0.6)}l${n(-r * 1.8)} ${n(r * 0.6)}l${n(-r * 0.6)} ${n(r * 1.8)}l${n(-r * 0.6)} ${n(-r * 1.8)}l${n(-r * 1.8)} ${n(-r * 0.6)}l${n(r * 1.8)} ${n(-r * 0.6)}Z`,
          mix(tint, white, 0.2 + roll() * 0.8),
        );
    }
    // The glows come first so that the sparks lie on top of them.
    return (
      glow(cx, h * 0.66, w * 0.34, h * 0.33, tint, 0.8) +
      glow(cx, h * 0.84, w * 0.24, h * 0.15, mix(tint, white, 0.7), 0.9) +
      out
    );
  };

const bonusGlow: Drawing = (w, h) =>
  rays(w / 2, h / 2, w * 0.5, [120, 190, 255], 0.7, 34) +
  glow(w / 2, h / 2, w * 0.5, h * 0.5, [40, 130, 255], 1) +
  glow(w / 2, h / 2, w * 0.26, h * 0.26, [190, 226, 255], 0.8);

export const pictures: Drawings = {
  img_0: swish(false),
  img_4: swish(true),
  img_0_flare: swish(false),
  img_4_flare: swish(true),
  'missions-gift-open-animation/img_1': fountain([255, 196, 70]),
  'missions-gift-open-animation/img_5': bonusGlow,
  'gift-open-animation/img_1': fountain([255, 196, 70]),
  'gift-open-animation/img_5': bonusGlow,
};
