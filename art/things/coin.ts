/** The coin: it has to read as money at the size of a letter, so it is made of few large planes. */
import { cylinder, hypot, plate, polygon, posed, type Vec } from '../solid/shapes';
import type { Material, Part } from '../solid/studio';

const { abs, atan2, cos, max, min } = Math;

const upright: { turn: Vec } = { turn: [90, 0, 0] };

/** Also the shade between coins that touch. */
export const seam: Material = { colour: [0.15, 0.035, 0], rough: 0.5 };

const crownOutline = polygon([
  [-0.5, -0.4],
  [-0.62, 0.3],
  [-0.27, 0],
  [0, 0.5],
  [0.27, 0],
  [0.62, 0.3],
  [0.5, -0.4],
]);

/** A milled edge and a groove; from red gold in the shade to pale gold in the light. */
export const rim =
  (power = 1) =>
  (x: number, y: number, z: number): Material => {
    const around = atan2(y, x),
      across = hypot(x, y);
    const shine = min(1, max(0, cos(around - 2.2)) ** 2 + 0.7 * max(0, cos(around + 0.95)) ** 6);
    const isNotch = across > 0.96 && abs(z) < 0.13 && cos(around * 22) < -0.3;
    const k = power * (isNotch ? 0.42 : abs(across - 0.84) < 0.02 ? 0.4 : 1);
    return {
      colour: [(0.72 + 0.28 * shine) * k, (0.26 + 0.4 * shine) * k, (0.004 + 0.14 * shine) * k],
      metal: 0.75,
      rough: 0.22,
      glow: [(0.1 + 0.3 * shine) * k, (0.035 + 0.22 * shine) * k, 0.05 * shine * k],
    };
  };

/** A crown stands out of a deep red-gold field. `power` dims coins farther away. */
export const coin = (power = 1): Part[] => {
  const toned = (r: number, g: number, b: number): Vec => [r * power, g * power, b * power];
  const [lit, shaded] = [
    { colour: toned(1, 0.8, 0.32), rough: 0.35, glow: toned(0.42, 0.29, 0.08) },
    { colour: toned(1, 0.5, 0.06), rough: 0.35, glow: toned(0.16, 0.06, 0) },
  ];
  return [
    { shape: posed(cylinder(1, 0.34, 0.07), upright), paint: rim(power) },
    {
      shape: posed(cylinder(0.77, 0.36, 0.02), upright),
      paint: (x, y) => {
        if (hypot(x, y) > 0.71) return seam;
        const k = min(1, max(0, 0.42 + 0.25 * x - 0.34 * y));
        return { colour: toned(0.42 + 0.56 * k, 0.075 + 0.26 * k, 0.002), rough: 0.4 };
      },
    },
    { shape: plate((x, y) => crownOutline(x, y) - 0.05, 0.44, 0.02), paint: seam },
    {
      shape: plate(crownOutline, 0.56, 0.05),
      paint: (x, y) => {
        if (abs(y + 0.23) < 0.03) return seam;
        // Every point has a side towards the light and one away from it.
        return x < -0.56 || (x > -0.27 && x < 0) || (x > 0.27 && x < 0.52) ? lit : shaded;
      },
    },
  ];
};

/** A dark edge parts it from what lies behind it. */
export const edgedCoin = (power = 1): Part[] => [
  { shape: posed(cylinder(1.06, 0.14, 0.03), upright), paint: seam },
  ...coin(power),
];
