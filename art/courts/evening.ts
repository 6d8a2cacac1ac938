/** The sun sets behind the woods around Hoopvale. */
import type { Drawing } from '../drawing';
import { glow, light, rays, type Rgb, stop, wash } from '../brushes/svg';
import { ridge } from './woods';

const sun: Rgb = [255, 176, 84];
/**
 * Shared by the two farther ridges; the nearest has a darker one of its own.
 */
const mist: Rgb = [236, 122, 84];

/**
 * Sky first, then the sun at 0.76 of the height, then the ridges from far to near, so the woods
 * cover its lower part. The farthest ridge may end at 0.86, as the next one starts around 0.82 and
 * reaches the bottom.
 */
export const evening: Drawing = (w, h) =>
  wash(0, 0, w, h, [
    stop(0, [30, 40, 104]),
    stop(0.32, [84, 58, 128]),
    stop(0.56, [182, 78, 108]),
    stop(0.74, [246, 140, 72]),
    stop(0.84, [255, 196, 110]),
  ]) +
  light(
    rays(w * 0.5, h * 0.76, w * 0.7, sun, 0.35, 22) +
      glow(w * 0.5, h * 0.76, w * 0.55, h * 0.34, sun, 0.9) +
      glow(w * 0.5, h * 0.76, w * 0.12, w * 0.12, [255, 244, 214], 1),
  ) +
  ridge(w, { y: h * 0.77, lift: h * 0.03, grow: 0, wood: [170, 82, 110], mist, seed: 3, foot: h * 0.86 }) +
  ridge(w, { y: h * 0.82, lift: h * 0.03, grow: h * 0.02, wood: [92, 50, 92], mist, seed: 8, foot: h }) +
  ridge(w, {
    y: h * 0.89,
    lift: h * 0.025,
    grow: h * 0.045,
    wood: [44, 30, 66],
    mist: [150, 70, 90],
    seed: 5,
    foot: h,
  });
