/** What lies over or under the game's own frames: wet light on buttons, forged metal behind titles. */
import { vignette } from '../arena';
import type { Drawing, Drawings } from '../drawing';
import { cloud } from '../noise';
import { box, cylinder, posed, type Shape } from '../solid/shapes';
import { type Material, type Part, photo } from '../solid/studio';
import { black, light, line, glow, n, path, stop, wash, white } from '../svg';

const gloss: Drawing = (w, h) =>
  path(`M0 0H${w}V${n(h * 0.36)}Q${n(w / 2)} ${n(h * 0.56)} 0 ${n(h * 0.36)}Z`, [
    stop(0, white, 0.34),
    stop(1, white, 0.1),
  ]) +
  wash(0, 0, w, h * 0.05, [stop(0, white, 0.75), stop(1, white, 0.1)]) +
  wash(0, h * 0.72, w, h * 0.28, [stop(0, black, 0), stop(1, black, 0.2)]);

const forged: Material = { colour: [0.1, 0.102, 0.125], metal: 1, rough: 0.62 };
const worn: Material = { colour: [0.3, 0.32, 0.4], metal: 1, rough: 0.3 };

/** Beaten flat: shallow dents beside each other. */
const hammered =
  (shape: Shape): Shape =>
  (x, y, z) =>
    (shape(x, y, z) + 0.011 * cloud(x * 8 + 30, y * 8 + 30)) * 0.8;

const bolt = (x: number): Part[] => [
  { shape: posed(cylinder(0.075, 0.06, 0.02), { at: [x, 0, 0.13], turn: [90, 0, 0] }), paint: worn },
  { shape: posed(cylinder(0.045, 0.06, 0.016), { at: [x, 0, 0.155], turn: [90, 0, 0] }), paint: forged },
];

const titlePlate: Drawing = (w, h) =>
  photo(
    [
      { shape: hammered(box(3.9, 1.2, 0.1, 0.03)), paint: forged },
      { shape: hammered(posed(box(3.08, 0.7, 0.08, 0.035), { at: [0, 0, 0.08] })), paint: forged },
      ...bolt(-1.68),
      ...bolt(1.68),
    ],
    { width: w, height: h, span: 1.04, look: [0, 0], distance: 12, exposure: 0.72 },
  ) +
  light(glow(w / 2, 0, w * 0.5, h * 0.5, [110, 120, 160], 0.2)) +
  wash(0, 0, w, h * 0.02, [stop(0, white, 0.55), stop(1, white, 0.05)]) +
  wash(0, h * 0.96, w, h * 0.04, [stop(0, black, 0), stop(1, black, 0.6)]) +
  vignette(w, h, 0.25);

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

export const pictures: Drawings = {
  emblem_pressed: pressedEmblem,
  button_gloss: gloss,
  modal_title_plate: titlePlate,
};
