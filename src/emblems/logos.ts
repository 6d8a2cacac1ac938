import type { Logo } from '../protocol';
import { logoShapes } from './logoShapes';
import { logoSymbols } from './logoSymbols';

/** One form in the 300 x 300 box; its layer sets the colour. */
export type LogoElement =
  | { tag: 'path'; d: string }
  | { tag: 'polygon'; points: string }
  | { tag: 'ellipse'; cx: string; cy: string; rx: string; ry: string }
  | { tag: 'rect'; x?: string; y?: string; width: string; height: string; transform?: string };

export interface LogoShape {
  body: LogoElement;
  /** A band along the edge of the body, half of it inside. */
  outline: LogoElement;
}

export interface LogoSymbol {
  body: readonly LogoElement[];
  /** Contour and inner lines, drawn over the body. */
  outline: readonly LogoElement[];
}

const rect = (x: number, y: number, width: number, height: number): LogoElement => ({
  tag: 'rect',
  x: String(x),
  y: String(y),
  width: String(width),
  height: String(height),
});
const polygon = (points: string): LogoElement => ({ tag: 'polygon', points });

/** Patterns cover the whole box and are clipped to the shape. */
const patterns: Record<number, readonly LogoElement[]> = {
  1: [],
  2: [rect(150, 150, 150, 150), rect(0, 0, 150, 150)],
  3: [rect(109.49, 0, 81.02, 300)],
  4: [rect(0, 110.02, 299.79, 81.02)],
  5: [polygon('230.33,0 0,230.33 0,285.36 285.36,0'), polygon('15.48,300 70.51,300 300,70.51 300,15.48')],
  6: [rect(100.33, 0.42, 38.91, 300.21), rect(160.54, 0.63, 38.91, 299.79)],
  7: [rect(-0.21, 100.97, 300.21, 38.91), rect(0, 161.18, 299.79, 38.91)],
  8: [rect(0, 0, 149.79, 300)],
  9: [rect(0, 0, 300, 150.53)],
  10: [
    polygon(
      '130.83,0 169.17,0 169.17,130.6 300,130.6 300,168.89 169.17,168.89 169.17,300 130.83,300 130.83,168.89 0,168.89 0,130.6 130.83,130.6',
    ),
  ],
};

export const emblemColors: Record<number, string> = {
  1: '#161616',
  2: '#939393',
  3: '#FFFFFF',
  4: '#7C1811',
  5: '#FF0000',
  6: '#FF6700',
  7: '#FFE000',
  8: '#22720F',
  9: '#1AE612',
  10: '#A1FF33',
  11: '#062E87',
  12: '#3335FF',
  13: '#33BAFF',
  14: '#59068E',
  15: '#C233FF',
  16: '#FF3383',
};

export const LOGOS: {
  shapes: Record<number, LogoShape>;
  patterns: Record<number, readonly LogoElement[]>;
  symbols: Record<number, LogoSymbol>;
  colors: Record<number, string>;
} = { shapes: logoShapes, patterns, symbols: logoSymbols, colors: emblemColors };

export const DEFAULT_LOGO: Logo = {
  shape: 2,
  pattern: 2,
  symbol: 2,
  shapeColor: 2,
  patternColor: 7,
  symbolColor: 5,
  outlineColor: 5,
};
