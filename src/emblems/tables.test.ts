import { type LogoElement, LOGOS } from './logos';
import { SHIRTS } from './shirts';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));

/** The end points of a path with absolute commands. */
const pointsOf = (d: string) => {
  let [x, y] = [0, 0];
  return [...d.matchAll(/([MLHVQC])([^MLHVQCZ]*)/g)].map(([, verb, text = '']) => {
    const numbers = text.match(/-?[\d.]+/g)?.map(Number) ?? [];
    if (verb === 'H') x = numbers[0] ?? NaN;
    else if (verb === 'V') y = numbers[0] ?? NaN;
    else [x = NaN, y = NaN] = numbers.slice(-2);
    return [x, y] as const;
  });
};

const extentOf = (paths: readonly string[]) => {
  const numbers = paths.flatMap(pointsOf).flat();
  return [Math.min(...numbers), Math.max(...numbers)];
};

const drawn = (elements: readonly LogoElement[]) =>
  elements.flatMap((element) => (element.tag === 'path' ? [element.d] : []));

test('every logo part and shirt pattern that the server can send has a drawing of the right size', () => {
  expect(Object.keys(LOGOS.shapes)).toEqual(upTo(15));
  expect(Object.keys(LOGOS.patterns)).toEqual(upTo(10));
  expect(Object.keys(LOGOS.symbols).length).toBeGreaterThanOrEqual(15);
  expect(Object.keys(SHIRTS.patterns)).toEqual(upTo(28));

  const edges = Object.values(LOGOS.shapes).map(({ outline }) => drawn([outline]));
  const symbols = Object.values(LOGOS.symbols).flatMap(({ body, outline }) => [drawn(body), drawn(outline)]);
  for (const paths of [...edges, ...symbols, ...Object.values(SHIRTS.patterns)]) {
    const [least, most] = extentOf(paths);
    expect(least).toBeGreaterThanOrEqual(0);
    expect(most).toBeLessThanOrEqual(300);
    expect(most! - least!).toBeGreaterThan(100);
  }
});
