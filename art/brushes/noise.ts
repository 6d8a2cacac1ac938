/** Chance over a plane, for grounds that are painted point by point. */
const { floor, max, min } = Math;

export const chance = (i: number, j: number) => {
  let t = (Math.imul(i, 374761393) + Math.imul(j, 668265263)) | 0;
  t = Math.imul(t ^ (t >>> 13), 1274126177);
  return ((t ^ (t >>> 16)) >>> 0) / 4294967296;
};
export const smooth = (a: number, b: number, v: number) => {
  const t = min(1, max(0, (v - a) / (b - a)));
  return t * t * (3 - 2 * t);
};
/** Soft chance over the plane, 0 to 1. */
export const cloud = (x: number, y: number) => {
  const i = floor(x),
    j = floor(y),
    u = smooth(0, 1, x - i),
    v = smooth(0, 1, y - j);
  const a = chance(i, j) + (chance(i + 1, j) - chance(i, j)) * u,
    b = chance(i, j + 1) + (chance(i + 1, j + 1) - chance(i, j + 1)) * u;
  return a + (b - a) * v;
};
export const clouds = (x: number, y: number) =>
  cloud(x, y) * 0.5 +
  cloud(x * 2.1 + 7, y * 2.1) * 0.27 +
  cloud(x * 4.3, y * 4.3 + 3) * 0.15 +
  cloud(x * 9, y * 9) * 0.08;
