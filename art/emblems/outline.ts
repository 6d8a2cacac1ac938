/** Works out outlines as the game fills them: one closed path each, by the non-zero rule, rounded to a tenth. */
import { readFileSync } from 'node:fs';
import init, { type PathKit, type SkPath } from 'pathkit-wasm';

/**
 * `prepare` has to be awaited before anything here is called, as parsing, strokes and set
 * operations all go through this.
 */
let kit: PathKit;
export const prepare = async () => {
  const wasmBinary = readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm'));
  kit = await init({ wasmBinary });
};

const parsed = (d: string) => {
  const path = kit.FromSVGString(d);
  if (!path) throw new Error(`Not a path: ${d.slice(0, 80)}`);
  return path;
};

type Point = readonly [number, number];
interface Contour {
  start: Point;
  /** Each with the control points that lead to its end. */
  segments: Point[][];
}

const MOVE = 0;
const CONIC = 3;
const CLOSE = 5;

const n = (value: number) => String(Math.round(value * 10) / 10);

const between = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [
  ax + (bx - ax) * part,
  ay + (by - ay) * part,
];

/** Arcs are conic curves here. Halved twice, each piece is close enough to a quadratic curve. */
const quadratics = (from: Point, control: Point, to: Point, weight: number, halvings = 2): Point[][] => {
  if (!halvings) return [[control, to]];
  // The share of the way from either end to the control point where the halves get their own. A
  // quarter circle has weight 0.707: the share is 0.414, the halves weigh 0.924, their halves
  // 0.981. Near 1 a conic is almost a quadratic curve, so the last weight can be dropped.
  const part = weight / (1 + weight);
  const [first, second] = [between(from, control, part), between(to, control, part)];
  const middle = between(first, second, 0.5);
  const next = Math.sqrt((1 + weight) / 2);
  return [
    ...quadratics(from, first, middle, next, halvings - 1),
    ...quadratics(middle, second, to, next, halvings - 1),
  ];
};

/**
 * `at` carries the current point along, which a conic needs as its start. A closing line is not
 * stored: `written`, `area` and `holds` close the ring themselves.
 */
const contoursOf = (path: SkPath): Contour[] => {
  const contours: Contour[] = [];
  let at: Point = [0, 0];
  for (const [verb, ...v] of path.toCmds()) {
    const points = [0, 2, 4].filter((i) => i + 1 < v.length).map((i): Point => [v[i], v[i + 1]]);
    const segments = contours.at(-1)?.segments;
    if (verb === MOVE) contours.push({ start: points[0], segments: [] });
    else if (verb === CONIC) segments?.push(...quadratics(at, points[0], points[1], v[4]));
    else if (verb !== CLOSE) segments?.push(points);
    at = points.at(verb === CONIC ? 1 : -1) ?? at;
  }
  // A single segment is dropped, even a curve, so a half given to `symmetric` needs at least two.
  return contours.filter(({ segments }) => segments.length > 1);
};

const ends = ({ start, segments }: Contour): Point[] => [start, ...segments.map((points) => points.at(-1) as Point)];

/** Points along the contour, close enough for areas and for what lies inside. */
const traced = ({ start, segments }: Contour): Point[] => {
  const out: Point[] = [start];
  for (const points of segments) {
    const from = out.at(-1) as Point;
    for (let step = 1; step <= 6; step++) {
      let row: Point[] = [from, ...points];
      const t = step / 6;
      while (row.length > 1)
        row = row
          .slice(1)
          .map(([x, y], i): Point => [row[i][0] + (x - row[i][0]) * t, row[i][1] + (y - row[i][1]) * t]);
      out.push(row[0]);
    }
  }
  return out;
};

/**
 * Signed: with y pointing down, clockwise on the screen is positive. The square 0 0, 10 0, 10 10,
 * 0 10 gives 100, and backwards -100.
 */
const area = (points: readonly Point[]) =>
  points.reduce((sum, [x, y], i) => {
    const [u, v] = points[(i + 1) % points.length];
    return sum + (x * v - u * y) / 2;
  }, 0);

const holds = (points: readonly Point[], [x, y]: Point) =>
  points.reduce((inside, [ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length];
    // Counts the edges to the right of the point. A level edge fails the first test, so nothing is
    // divided by zero.
    return ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax ? !inside : inside;
  }, false);

const reversed = (contour: Contour): Contour => {
  const corners = ends(contour);
  // A segment stores no start, so each takes the corner before it as its new end: A, line to B,
  // curve by C to D becomes D, curve by C to B, line to A.
  return {
    start: corners.at(-1) as Point,
    segments: contour.segments.map((points, i) => [...points.slice(0, -1).reverse(), corners[i]]).reverse(),
  };
};

const across = ([x, y]: Point): Point => [300 - x, y];

const written = ({ start, segments }: Contour) => {
  const verbs = ['', 'L', 'Q', 'C'];
  let [x, y] = start.map(n);
  let d = `M${x} ${y}`;
  for (const points of segments) {
    const [u, v] = (points.at(-1) as Point).map(n);
    // Compared after rounding, so a segment whose ends round to the same point leaves no command.
    if (u === x && v === y) continue;
    if (points.length > 1) d += verbs[points.length] + points.map((point) => point.map(n).join(' ')).join(' ');
    else if (u === x) d += `V${v}`;
    else if (v === y) d += `H${u}`;
    else d += `L${u} ${v}`;
    [x, y] = [u, v];
  }
  return `${d}Z`;
};

/** Writes contours within others in the opposite direction, so that both fill rules give the same picture. */
const write = (path: SkPath) => {
  const contours = contoursOf(path).filter((contour) => Math.abs(area(traced(contour))) > 1.5);
  const lines = contours.map(traced);
  return contours
    .map((contour, i) => {
      // An outer edge has depth 0 and runs clockwise, a hole 1 and runs back, an island in the
      // hole 2 and runs clockwise again. The tested point lies a sixth along the first segment,
      // because a start corner may touch another contour.
      const depth = lines.filter((line, k) => k !== i && holds(line, lines[i][1])).length;
      return written(area(lines[i]) > 0 === (depth % 2 === 0) ? contour : reversed(contour));
    })
    .join('');
};

const simple = (path: SkPath) => path.simplify() ?? path;

export type Join = 'MITER' | 'ROUND';

const strokeOf = (d: string, width: number, join: Join) =>
  simple(
    parsed(d).stroke({
      width,
      join: kit.StrokeJoin[join],
      cap: kit.StrokeCap[join === 'ROUND' ? 'ROUND' : 'BUTT'],
      miter_limit: 6,
    }) ?? parsed('M0 0'),
  );

/**
 * Goes from left to right; where PathKit gives no result, the path stays as it was before that
 * step.
 */
const combined = (op: keyof PathKit['PathOp'], first: string, others: readonly string[]) =>
  write(others.reduce((path, d) => path.op(parsed(d), kit.PathOp[op]) ?? path, simple(parsed(first))));

export const union = (...paths: readonly string[]) => combined('UNION', paths[0] ?? '', paths.slice(1));
export const without = (path: string, ...others: readonly string[]) => combined('DIFFERENCE', path, others);
export const within = (path: string, other: string) => combined('INTERSECT', path, [other]);
export const stroked = (d: string, width: number, join: Join = 'MITER') => write(strokeOf(d, width, join));

/** Closes an open line that runs from the middle to the middle with its mirror image. */
export const symmetric = (half: string) =>
  contoursOf(parsed(half))
    .map((contour) => {
      // Turned round, the image sets out where the half ended, so its own start can be dropped.
      // This needs both ends of the half at x = 150, which `across` leaves in place: 150 148, 130
      // 168, 150 210 goes on to 170 168 and 150 148.
      const image = reversed({
        start: across(contour.start),
        segments: contour.segments.map((points) => points.map(across)),
      });
      return written({ start: contour.start, segments: [...contour.segments, ...image.segments] });
    })
    .join('');

export const mirrored = (d: string) => write(parsed(d).transform(-1, 0, 300, 0, 1, 0, 0, 0, 1));
/**
 * Scales about the corner 0 0 and shifts afterwards: with scale 0.5 and x = 20, 100 lands on 70.
 */
export const moved = (d: string, scale: number, x = 0, y = 0) =>
  write(parsed(d).transform(scale, 0, x, 0, scale, y, 0, 0, 1));
