/** The fifteen shapes of logos in their 300 x 300 box. */
import type { LogoElement } from '../../src/emblems/logos';

const { cos, sin, PI } = Math;

const n = (value: number) => String(Math.round(value * 10) / 10);

/** A regular form with its middle at x, y; the first corner points up unless turned. */
const ring = (corners: number, radius: number, x: number, y: number, turn = 0) =>
  Array.from({ length: corners }, (_, i) => {
    const angle = ((turn - 90 + (i * 360) / corners) * PI) / 180;
    return [x + radius * cos(angle), y + radius * sin(angle)] as const;
  });

const polygon = (points: readonly (readonly [number, number])[]): LogoElement => ({
  tag: 'polygon',
  points: points.map((point) => point.map(n).join(',')).join(' '),
});

/** The points where two corners of a square lie over the sides of another. */
const eightPointed = ring(16, 1, 0, 0).map(([x, y], i) => {
  const reach = i % 2 ? 102.2 : 133.5;
  return [150.5 + x * reach, 150.5 + y * reach] as const;
});

/** Round lobes about the middle, joined where they meet. */
const lobes = (count: number, distance: number, radius: number, turn = 0) => {
  const half = PI / count;
  const notch = distance * cos(half) + Math.sqrt(radius ** 2 - (distance * sin(half)) ** 2);
  const corners = ring(count, notch, 150.5, 150.5, turn + 180 / count).map((point) => point.map(n).join(' '));
  const large = notch < distance ? 1 : 0;
  const arcs = corners.map((_, i) => `A${radius} ${radius} 0 ${large} 1 ${corners[(i + 1) % count]}`);
  return `M${corners[0]}${arcs.join('')}Z`;
};

/** A star whose points end in arcs. */
const roundedStar = () => {
  const points = ring(10, 1, 0, 0).map(([x, y], i) => {
    const reach = i % 2 ? 91 : 154.5;
    return [149.5 + x * reach, 163 + y * reach] as const;
  });
  const between = (a: readonly number[], b: readonly number[], part: number) =>
    [0, 1].map((axis) => n(a[axis] + (b[axis] - a[axis]) * part)).join(' ');
  return `${points
    .filter((_, i) => i % 2 === 0)
    .map((tip, i) => {
      const before = points[(i * 2 + 9) % 10];
      const after = points[i * 2 + 1];
      return `${i ? 'L' : 'M'}${between(tip, before, 0.2)}Q${tip.map(n).join(' ')} ${between(tip, after, 0.2)}L${after.map(n).join(' ')}`;
    })
    .join('')}Z`;
};

const path = (d: string): LogoElement => ({ tag: 'path', d });

/** In the order of their ids, which teams have chosen: new ones come last. */
export const shapes: readonly LogoElement[] = [
  polygon(eightPointed),
  polygon(ring(5, 143.5, 149.5, 156.5)),
  path('M35 36C72 22 110 16 150 16C190 16 228 22 265 36V158C265 232 214 284 150 284C86 284 35 232 35 158Z'),
  { tag: 'ellipse', cx: '150.11', cy: '150', rx: '133.09', ry: '131' },
  {
    tag: 'rect',
    x: '55.56',
    y: '55.98',
    width: '188.88',
    height: '188.88',
    transform: 'matrix(0.7071 0.7071 -0.7071 0.7071 150.3 -62)',
  },
  polygon([
    [20, 17],
    [279, 17],
    [226, 283],
    [73, 283],
  ]),
  polygon(ring(8, 146.7, 150.5, 149.5, 22.5)),
  path(roundedStar()),
  path('M150 19C184 42 226 53 271 52V140C271 212 220 262 150 288C80 262 28 212 28 140V52C74 53 116 42 150 19Z'),
  path(
    'M150 17C166 34 196 40 222 23C230 46 246 60 266 64C256 96 270 122 270 152C270 214 214 250 150 282C86 250 29 214 29 152C29 122 44 96 34 64C54 60 70 46 78 23C104 40 134 34 150 17Z',
  ),
  path('M35 17H264V206C264 236 246 254 216 256C190 258 173 274 149.5 288C126 274 109 258 83 256C53 254 35 236 35 206Z'),
  path(lobes(4, 62.5, 76)),
  path('M149.5 12C202 12 244 74 244 150C244 226 202 288 149.5 288C97 288 55 226 55 150C55 74 97 12 149.5 12Z'),
  polygon(ring(6, 137.5, 150.5, 150, 30)),
  path(lobes(8, 82.5, 56)),
];
