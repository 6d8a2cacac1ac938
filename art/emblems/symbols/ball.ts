/*
 * Joins four round-ended strokes, placed about the middle and turned together, into one outline.
 */
import { union } from '../outline';
import { line } from './drawing';

const { cos, sin, PI } = Math;

/** The seams of a basketball, turned a little as if in flight. */
export const ball = (x: number, y: number, r: number, width: number, degrees = -20) => {
  const angle = (degrees * PI) / 180;
  // Takes shares of the radius: unturned, -1, 0 is the left rim. As y points down, negative
  // degrees turn counterclockwise.
  const at = (u: number, v: number) =>
    `${x + r * (u * cos(angle) - v * sin(angle))} ${y + r * (u * sin(angle) + v * cos(angle))}`;
  return union(
    line(`M${at(-1, 0)}L${at(1, 0)}`, width),
    line(`M${at(0, -1)}L${at(0, 1)}`, width),
    line(`M${at(-0.76, -0.7)}Q${at(-0.08, 0)} ${at(-0.76, 0.7)}`, width),
    line(`M${at(0.76, -0.7)}Q${at(0.08, 0)} ${at(0.76, 0.7)}`, width),
  );
};
