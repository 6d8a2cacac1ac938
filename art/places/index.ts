/** Where great moments are celebrated, each in its own place and light. */
import type { Rgb } from '../brushes/svg';

export interface Lamps {
  tint: Rgb;
  /** Where lamps are brightest. */
  hot: Rgb;
}
export type Place = (w: number, h: number, lamps: Lamps) => string;

export { goldenRain } from './goldenRain';
export { harbour } from './harbour';
export { mountains } from './mountains';
export { parade } from './parade';
export { rain } from './rain';
export { stadium } from './stadium';
export { street } from './street';
export { sunset } from './sunset';
export { tunnel } from './tunnel';
