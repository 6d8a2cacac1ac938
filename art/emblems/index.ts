/** Writes the path tables of the logos and shirts: `npm run emblems`. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { format, resolveConfig } from 'prettier';
import type { LogoElement, LogoShape, LogoSymbol } from '../../src/emblems/logos';
import { SHIRTS } from '../../src/emblems/shirts';
import { jerseys } from './jerseys';
import { prepare, stroked, within } from './outline';
import { shapes } from './shapes';
import { symbols } from './symbols';
import type { SymbolDrawing } from './symbols/drawing';

/**
 * Length of a curve's handle, as a share of the radius, with which four cubic curves pass for an
 * ellipse.
 */
const CIRCLE = 0.5523;

/**
 * An attribute that is left out counts as 0.
 */
const number = (text = '0') => Number(text);

/** The edge of a body as a path, for its outline to follow. */
const edge = (element: LogoElement): string => {
  switch (element.tag) {
    case 'path':
      return element.d;
    case 'polygon':
      // Needs points written as `0,0 10,0 10,10`, one space between pairs and none within: this
      // becomes `M0,0L10,0L10,10Z`.
      return `M${element.points.replaceAll(' ', 'L')}Z`;
    case 'ellipse': {
      const [x, y, rx, ry] = [element.cx, element.cy, element.rx, element.ry].map(number);
      // Both ends are directions from the middle. With radii of 10 around 0 0, the quarter from
      // the top to the right is `C5.523 -10 10 -5.523 10 0`.
      const quarter = (fromX: number, fromY: number, toX: number, toY: number) =>
        `C${x + rx * (fromX + toX * CIRCLE)} ${y + ry * (fromY + toY * CIRCLE)} ${x + rx * (toX + fromX * CIRCLE)} ${y + ry * (toY + fromY * CIRCLE)} ${x + rx * toX} ${y + ry * toY}`;
      return `M${x} ${y - ry}${quarter(0, -1, 1, 0)}${quarter(1, 0, 0, 1)}${quarter(0, 1, -1, 0)}${quarter(-1, 0, 0, -1)}Z`;
    }
    case 'rect': {
      const [x, y, width, height] = [element.x, element.y, element.width, element.height].map(number);
      // Takes the six numbers of a `matrix(…)` in their order, or the identity where there is no
      // transform. Other kinds, such as `rotate(45)`, would leave most of the six undefined.
      const [a, b, c, d, e, f] = element.transform?.match(/-?[\d.]+/g)?.map(Number) ?? [1, 0, 0, 1, 0, 0];
      const corners = [
        [x, y],
        [x + width, y],
        [x + width, y + height],
        [x, y + height],
      ];
      return `M${corners.map(([u, v]) => `${a * u + c * v + e} ${b * u + d * v + f}`).join('L')}Z`;
    }
  }
};

const path = (d: string): LogoElement => ({ tag: 'path', d });

const shape = (body: LogoElement): LogoShape => ({ body, outline: path(stroked(edge(body), 20)) });

const symbol = ({ body, ink }: SymbolDrawing): LogoSymbol => ({ body: [path(body)], outline: [path(ink)] });

/**
 * `name` is both the file and its exported constant. Rows are numbered from 1 by their place in
 * the list, so inserting or moving one changes the ids of those after it.
 */
const write = async (name: string, type: string, rows: readonly unknown[]) => {
  const target = join(__dirname, '../../src/emblems', `${name}.ts`);
  const table = Object.fromEntries(rows.map((row, i) => [i + 1, row]));
  const source = [
    '// Written by `npm run emblems`.',
    ...(type.startsWith('Logo') ? [`import type { ${type} } from './logos';`] : []),
    `export const ${name}: Record<number, ${type}> = ${JSON.stringify(table)};`,
  ].join('\n');
  // The parser is named because the formatter gets bare text without a path; it comes last to win
  // over the project's own settings.
  writeFileSync(target, await format(source, { ...(await resolveConfig(target)), parser: 'typescript' }));
};

const main = async () => {
  // Has to be done before the first outline is worked out; jerseys and symbols are functions so
  // that they are drawn only after it.
  await prepare();
  await write('logoShapes', 'LogoShape', shapes.map(shape));
  await write(
    'logoSymbols',
    'LogoSymbol',
    symbols.map((draw) => symbol(draw())),
  );
  await write(
    'shirtPatterns',
    'readonly string[]',
    jerseys.map((draw) => [within(draw(), SHIRTS.shape)]),
  );
};

void main();
