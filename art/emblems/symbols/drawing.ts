/** What the symbols of the logos are put together from; all in the 300 x 300 box. */
import { mirrored, moved, stroked, union, within, without } from '../outline';

export interface SymbolDrawing {
  /** What shows in the symbol's colour. */
  body: string;
  /** What shows in the colour of the logo's outline. */
  ink: string;
}

type Step = (ink: string, body: string) => string;

export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}A${rx} ${ry} 0 1 1 ${x + rx} ${y}A${rx} ${ry} 0 1 1 ${x - rx} ${y}Z`;
export const disc = (x: number, y: number, r: number) => oval(x, y, r, r);

/** Forms of the left side, and the same on the right. */
export const both = (...forms: readonly string[]) => union(...forms, ...forms.map(mirrored));

export const line = (d: string, width: number) => stroked(d, width, 'ROUND');

/** A stroke that runs out in a point: feathers and hair. */
export const taper = (x: number, y: number, toX: number, toY: number, width = 11) => {
  const part = width / 2 / Math.hypot(toX - x, toY - y);
  const [u, v] = [(toY - y) * part, (x - toX) * part];
  return `M${x + u} ${y + v}L${toX} ${toY}L${x - u} ${y - v}Z`;
};

export const ink =
  (...forms: readonly string[]): Step =>
  (before) =>
    union(before, ...forms);

/** Cuts forms out, so that they show the symbol's colour again, such as the light in an eye. */
export const clear =
  (...forms: readonly string[]): Step =>
  (before) =>
    without(before, ...forms);

/** A part in front of what was drawn before, with an edge around it. */
export const front =
  (form: string, edge = 6): Step =>
  (before) =>
    without(union(before, stroked(form, edge * 2)), form);

/** The sides turned away from the light, as on a thick plate. */
export const shade =
  (depth: number): Step =>
  (before, body) =>
    union(before, without(body, moved(body, 1, -depth, -depth * 0.7)));

/** Draws the steps in their order, cut to the silhouette, and then its contour. */
export const drawing = (silhouette: string, steps: readonly Step[], contour = 9): SymbolDrawing => {
  const body = union(silhouette);
  const inside = steps.reduce((drawn, step) => step(drawn, body), 'M0 0Z');
  return { body, ink: union(stroked(body, contour), within(inside, body)) };
};
