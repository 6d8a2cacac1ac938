/** Where a player is called up to his national team: a stand full of its supporters, all on their feet. */
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { spectators } from '../crowds/spectators';
import { beam, css, dice, glow, light, masked, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';

const cyan: Rgb = [30, 150, 230];
const pale: Rgb = [180, 228, 255];

/** Those who film it hold their lights up. */
const phones = (w: number, top: number, foot: number) => {
  const roll = dice(11);
  return Array.from({ length: 26 }, () => {
    const [x, y, r] = [w * roll(), top + (foot - top) * roll(), w * (0.003 + 0.009 * roll() ** 2)];
    return (
      glow(x, y, r * 4, r * 4, pale, 0.5) +
      `<circle cx="${n(x)}" cy="${n(y)}" r="${n(r)}" fill="${css(mix(pale, white, 0.4))}" fill-opacity="${n(0.2 + 0.3 * roll())}"/>`
    );
  }).join('');
};

const stand: Drawing = (w, h) => {
  const scene =
    wash(0, 0, w, h, [stop(0, [10, 18, 44]), stop(1, [24, 60, 110])]) +
    outOfFocus(
      w,
      h,
      spectators(w, h, { sides: [cyan, cyan], foot: h, size: Math.round(h * 0.4), rows: 5 }),
      h * 0.007,
    ) +
    light(
      glow(w / 2, h * 0.52, w * 0.6, h * 0.46, [60, 170, 255], 0.8) +
        phones(w, h * 0.2, h * 0.85) +
        [-1, 1]
          .map((k) => beam(w * (0.5 + k * 0.42), 0, w * 0.05, w * (0.5 + k * 0.16), h, w * 0.5, pale, 0.6, 0.2))
          .join(''),
    );
  return masked(scene, wash(0, 0, w, h, [stop(0, white, 0), stop(0.04, white, 0), stop(0.42, white), stop(1, white)]));
};

export const pictures: Drawings = { nations_night: stand };
