/** What lies over or under the game's own frames: wet light on buttons, steel behind titles. */
import type { Drawing, Drawings } from '../drawing';
import { laurel } from '../props';
import { gold } from '../solid/materials';
import { photo } from '../solid/studio';
import { black, dice, light, line, glow, n, path, type Rgb, stop, wash, white } from '../svg';

const gloss: Drawing = (w, h) =>
  path(`M0 0H${w}V${n(h * 0.36)}Q${n(w / 2)} ${n(h * 0.56)} 0 ${n(h * 0.36)}Z`, [
    stop(0, white, 0.34),
    stop(1, white, 0.1),
  ]) +
  wash(0, 0, w, h * 0.05, [stop(0, white, 0.75), stop(1, white, 0.1)]) +
  wash(0, h * 0.72, w, h * 0.28, [stop(0, black, 0), stop(1, black, 0.2)]);

/** Brushed steel; its grain lies along, so that it may be as long as it must. */
const titlePlate: Drawing = (w, h) => {
  const roll = dice(5);
  const brushed = Array.from({ length: 90 }, () => {
    const y = roll() * h,
      x = (roll() - 0.3) * w;
    return line(`M${n(x)} ${n(y)}h${n(w * (0.3 + roll() * 0.6))}`, roll() < 0.5 ? white : black, 1, 0.035);
  }).join('');
  return (
    wash(0, 0, w, h, [stop(0, [74, 78, 98]), stop(0.42, [46, 49, 64]), stop(1, [27, 28, 38])]) +
    brushed +
    light(glow(w / 2, 0, w * 0.42, h * 0.7, [120, 132, 176], 0.32)) +
    wash(0, 0, w, h * 0.025, [stop(0, white, 0.6), stop(1, white, 0.08)]) +
    wash(0, h * 0.95, w, h * 0.05, [stop(0, black, 0), stop(1, black, 0.6)])
  );
};

/** The slanted bracket that holds the steel at its left end with a bolt. */
const titleBracket: Drawing = (w, h) => {
  const shape = (by: number) =>
    `M0 0H${n(w * (0.88 + by))}L${n(w * (0.5 + by))} ${n(h / 2)}L${n(w * (0.88 + by))} ${h}H0Z`;
  const [cx, cy, r] = [w * 0.25, h / 2, h * 0.048];
  const ring = (radius: number, face: readonly [Rgb, Rgb]) =>
    wash(cx - radius, cy - radius, radius * 2, radius * 2, [stop(0, face[0]), stop(1, face[1])], undefined, radius);
  return (
    path(shape(0.11), black, undefined, 'fill-opacity="0.22"') +
    path(shape(0.05), black, undefined, 'fill-opacity="0.45"') +
    path(shape(0), [
      stop(0, [112, 118, 142]),
      stop(0.5, [70, 74, 94]),
      stop(0.5, [54, 57, 74]),
      stop(1, [32, 34, 46]),
    ]) +
    line(`M${n(w * 0.88)} 0L${n(w * 0.5)} ${n(h / 2)}L${n(w * 0.88)} ${h}`, [176, 184, 212], h * 0.012, 0.75) +
    wash(0, 0, w * 0.88, h * 0.025, [stop(0, white, 0.6), stop(1, white, 0.08)]) +
    `<circle cx="${n(cx)}" cy="${n(cy + r * 0.25)}" r="${n(r * 1.25)}" fill="#0a0b10" fill-opacity="0.7"/>` +
    ring(r, [
      [206, 212, 232],
      [84, 88, 110],
    ]) +
    ring(r * 0.6, [
      [74, 78, 98],
      [150, 156, 180],
    ])
  );
};

/** Ball over two peaks, pressed into the metal. */
const pressedEmblem: Drawing = (w, h) => {
  const r = h * 0.34,
    x = w / 2,
    y = h * 0.38;
  const lines =
    `M${n(x - r * 0.92)} ${n(y + r * 0.4)}A${n(r)} ${n(r)} 0 1 1 ${n(x + r * 0.92)} ${n(y + r * 0.4)}` +
    `M${n(x)} ${n(y - r)}V${n(y + r * 0.55)}M${n(x - r)} ${n(y)}H${n(x + r)}` +
    [-1, 1]
      .map(
        (k) =>
          `M${n(x + k * r * 0.72)} ${n(y - r * 0.7)}Q${n(x + k * r * 0.2)} ${n(y - r * 0.1)} ${n(x + k * r * 0.55)} ${n(y + r * 0.5)}`,
      )
      .join('') +
    `M${n(w * 0.04)} ${n(h * 0.94)}L${n(w * 0.28)} ${n(h * 0.5)}L${n(w * 0.5)} ${n(h * 0.86)}L${n(w * 0.72)} ${n(h * 0.5)}L${n(w * 0.96)} ${n(h * 0.94)}Z`;
  return (
    `<g transform="translate(0 ${n(h * 0.022)})">${line(lines, [170, 180, 214], h * 0.035, 0.3)}</g>` +
    line(lines, [8, 9, 14], h * 0.035, 0.85)
  );
};

const LEAVES = 9;
/** The left one of the two that make a wreath. */
const laurelBranch: Drawing = (width, height) =>
  photo(laurel(gold, LEAVES, 1.45).slice(0, 2 * LEAVES), { width, height });

export const pictures: Drawings = {
  emblem_pressed: pressedEmblem,
  button_gloss: gloss,
  modal_title_plate: titlePlate,
  modal_title_bracket: titleBracket,
  laurel_branch: laurelBranch,
};
