/** Energy of few large planes, for heaps and sizes in which a cut bolt is nothing but splinters. */
import { boltPoints } from './outlines';
import { type Outline, plate, polygon } from './solid/shapes';
import { type Part, rgb } from './solid/studio';

const { abs, max } = Math;

const stout = polygon(boltPoints.map(([x, y]) => [x * 1.16, y]));

/** Ends where the outline's own distances do. */
const rim: Outline = (x, y) => max(stout(x, y) - 0.17, abs(x) - 0.97, abs(y) - 1.2);

/** A bright face; the broad, dark edge parts it from its neighbours. */
export const plainBolt = (): Part[] => [
  { shape: plate(rim, 0.4, 0.06, 0.03), paint: { colour: rgb(2, 74, 26), rough: 0.35 } },
  {
    shape: plate((x, y) => stout(x, y) - 0.05, 0.52, 0.07, 0.02),
    paint: (x, y) => {
      // Light runs along the edge that the lamp strikes.
      if (stout(x, y) > -0.03) return { colour: rgb(214, 255, 130), rough: 0.2, glow: rgb(110, 180, 30) };
      const high = (y + 1) / 2;
      const power = x < 0.27 * y - 0.07 ? 1 : 0.66;
      return {
        colour: rgb(20 + 150 * high * power, (190 + 50 * high) * (0.4 + 0.6 * power), 24),
        rough: 0.3,
        glow: [0.2 * high * power, (0.16 + 0.2 * high) * power, 0],
      };
    },
  },
];
