/** The playing floor after a lost final: everybody has gone, rain falls through the last light, one ball is left. */
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { ball } from '../things/props';
import { photo, place } from '../solid/studio';
import { beam, black, dice, glow, light, line, masked, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';

const lamp: Rgb = [196, 210, 240];
const slate: Rgb = [40, 48, 70];

/**
 * Two half arcs, because SVG leaves out an arc that ends where it starts. The height is 0.26 of
 * the width, as a circle lying on the floor looks from the side.
 */
const oval = (x: number, y: number, r: number) =>
  `M${n(x - r)} ${n(y)}a${n(r)} ${n(r * 0.26)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r * 0.26)} 0 1 0 ${n(-2 * r)} 0`;

const wetFloor: Drawing = (w, h) => {
  // Rings and drops draw from the same dice. The rings take three numbers apiece, 102 in all,
  // before the first drop, so another count or order of calls moves the rain too.
  const roll = dice(23);
  const rings = Array.from({ length: 34 }, () => {
    // One number sets both place and size, so lower rings are larger: 0.5 gives y between 0.3h and
    // 0.98h, at 0.64h, and a radius of 0.055h before the last factor.
    const near = roll(),
      [x, y] = [w * roll(), h * (0.3 + 0.68 * near)],
      r = h * (0.02 + 0.07 * near) * (0.5 + roll());
    return line(oval(x, y, r), lamp, h * 0.004, 0.22) + line(oval(x, y, r * 0.5), lamp, h * 0.004, 0.42);
  });
  const drops = Array.from({ length: 70 }, () => {
    // Squaring makes near drops rare: 0.5 becomes 0.25. Starts reach beyond the right edge, since
    // drops slant to the left by a fifth of their length.
    const [x, y, near] = [w * 1.1 * roll(), h * roll(), roll() ** 2],
      long = h * (0.08 + 0.16 * near);
    return line(`M${n(x)} ${n(y)}l${n(-long * 0.2)} ${n(long)}`, white, h * (0.003 + 0.004 * near), 0.14 + 0.26 * near);
  });
  const [x, y, size] = [w * 0.5, h * 0.5, h * 0.29];
  // One photo serves for the ball and its reflection in the floor.
  const left = photo(place(ball(), { turn: [16, -28, 12] }), { width: size, height: size });
  const floor =
    wash(0, 0, w, h, [stop(0, mix(slate, black, 0.5)), stop(0.5, slate), stop(1, mix(slate, black, 0.6))]) +
    // The middle circle, as far as the water lets it be seen.
    line(oval(x, y - h * 0.02, w * 0.33), white, h * 0.014, 0.32) +
    line(`M0 ${n(y - h * 0.02)}H${n(w)}`, white, h * 0.01, 0.26) +
    light(
      glow(x, y, w * 0.4, h * 0.4, lamp, 0.6) +
        [0.16, 0.84].map((at) => beam(w * at, 0, w * 0.05, w * at, h, w * 0.16, lamp, 0.5, 0.1)).join('') +
        rings.join(''),
    ) +
    masked(
      outOfFocus(
        w,
        h,
        `<g transform="translate(${n(x - size / 2)} ${n(y + size * 0.9)}) scale(1 -0.9)">${left}</g>`,
        h * 0.008,
      ),
      wash(0, y, w, size, [stop(0, white, 0.6), stop(1, white, 0)]),
    ) +
    glow(x, y, size * 0.5, size * 0.09, black, 0.9);
  // The upper 35 percent of floor and rain fade out. The ball is added outside the mask, because
  // its top at about 0.22h would fade with them.
  return (
    masked(floor + light(drops.join('')), wash(0, 0, w, h, [stop(0, white, 0), stop(0.35, white), stop(1, white)])) +
    `<g transform="translate(${n(x - size / 2)} ${n(y - size * 0.97)})">${left}</g>`
  );
};

export const pictures: Drawings = { wet_floor: wetFloor };
