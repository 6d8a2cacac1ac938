/** The patterns of the shirts. They may run over the jersey's edge: all are cut to it afterwards. */
import { mirrored, stroked, symmetric, union, without } from './outline';

const { cos, sin, PI } = Math;

/**
 * Already even around x = 150, so a collar needs no mirroring; the armhole below is the left one
 * alone.
 */
const NECK = 'M115 18C124 27 137 32 150 32C163 32 176 27 185 18';
const ARMHOLE = 'M80 21C79 72 71 113 45 131';

/**
 * A stroke lies half on either side of its line, hence the doubling: `collar(9)` strokes 18 wide
 * and leaves 9 on the shirt's side of the neckline.
 */
const collar = (width: number) => stroked(NECK, width * 2);
const armholes = (width: number) => union(stroked(ARMHOLE, width * 2), mirrored(stroked(ARMHOLE, width * 2)));
/**
 * For drawings of one half; where a drawing and its mirror image overlap, they melt into one.
 */
const both = (d: string) => union(d, mirrored(d));

/**
 * Counts from 0: `upTo(3)` is 0, 1, 2.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i);
const band = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}Z`;
/** Hangs a little in the middle, as a band around a chest does. */
const hoop = (y: number, height: number) =>
  `M30 ${y}Q150 ${y + 16} 270 ${y}V${y + height}Q150 ${y + height + 16} 30 ${y + height}Z`;

/**
 * The first corner points straight up, and `turn`, in radians, moves it clockwise. Every second
 * corner is drawn in to `r * inner`, so a value other than 1 needs an even number of corners, or
 * two long ones would end up side by side.
 */
const regular = (corners: number, x: number, y: number, r: number, turn = 0, inner = 1) =>
  `M${upTo(corners)
    .map((i) => {
      const angle = turn + (i * 2 * PI) / corners - PI / 2;
      const reach = i % 2 ? r * inner : r;
      return `${x + reach * cos(angle)} ${y + reach * sin(angle)}`;
    })
    .join('L')}Z`;
/**
 * Ten corners make five tips; with a radius of 20 the notches between them lie 9 from the middle.
 */
const star = (x: number, y: number, r: number, turn = 0) => regular(10, x, y, r, turn, 0.45);

/**
 * Draws the left half only, with both ends on x = 150 where its mirror image joins it. `y` is the
 * height of the outer ends, the tip hangs 70 lower: `chevron(70, 46)` has its upper tip at 140.
 * `height` is measured straight down, not across the arm.
 */
const chevron = (y: number, height: number) => symmetric(`M150 ${y + 70}L30 ${y}V${y + height}L150 ${y + 70 + height}`);

/** Rows of dots that grow towards the foot. */
const dots = () =>
  upTo(11).flatMap((row) =>
    upTo(12).map((column) => {
      // Grows from 1.5 to 11. In the last two rows a dot is wider than the 20 between columns, so
      // neighbours run together, which the union around them resolves.
      const r = 1.5 + row * 0.95;
      // Odd rows shift by half a column, so that dots sit above the gaps of the next row.
      const x = 40 + column * 20 + (row % 2 ? 10 : 0);
      return regular(12, x, 128 + row * 17, r);
    }),
  );

const honeycomb = () =>
  upTo(9).flatMap((row) =>
    upTo(9).map((column) => {
      // Grows from 3 to 15.4. Even then a cell is only about 26.7 wide in columns of 29, so a thin
      // line stays between neighbours; a faster growth would close it.
      const r = 3 + row * 1.55;
      return regular(6, 34 + column * 29 + (row % 2 ? 14.5 : 0), 92 + row * 25, r);
    }),
  );

/**
 * Left side only, to be mirrored by the caller. Each stripe starts at x = 40 and ends in a tip at
 * `reach + 26`, 16 above its start: the first one at 88 122.
 */
const tigerStripes = () =>
  [138, 168, 198, 228, 258, 286].map((y, i) => {
    // One value for each height above; another stripe needs an entry in both lists.
    const reach = [62, 84, 70, 92, 76, 88][i];
    return `M40 ${y}C${reach - 10} ${y + 4} ${reach + 14} ${y - 4} ${reach + 26} ${y - 16}C${reach + 18} ${y + 8} ${reach - 8} ${y + 16} 40 ${y + 16}Z`;
  });

/**
 * Everything from a wavy line down to 310, not the line alone. Each `T` mirrors the handle before
 * it, so crests and troughs take turns every 52. Cutting a lower wave out of a higher one leaves a
 * strip: 196 without 214 is 18 high.
 */
const wave = (y: number) =>
  `M20 ${y}Q46 ${y - 26} 72 ${y}${[124, 176, 228, 280].map((x) => `T${x} ${y}`).join('')}V310H20Z`;

/**
 * Squares of 30 in columns of 60; the shift of 30 in odd rows puts them under the gaps, so that
 * they touch at their corners only.
 */
const checks = () =>
  upTo(10).flatMap((row) =>
    upTo(4).map((column) => band(45 + column * 60 + (row % 2 ? 30 : 0), 18 + row * 30, 30, 30)),
  );

/**
 * Diamonds 68 high at steps of 60: each overlaps the next by 8, which joins them into a chain down
 * the middle.
 */
const argyle = () => [60, 120, 180, 240].map((y) => `M150 ${y - 34}L182 ${y}L150 ${y + 34}L118 ${y}Z`);

/**
 * Each row is x, y, length and height. Lines climb by 0.45 of their length: the first runs from 30
 * 250 to 150 196, and its ends stay upright.
 */
const speedLines = () =>
  [
    [30, 250, 120, 16],
    [30, 214, 70, 9],
    [30, 286, 190, 12],
    [150, 150, 130, 9],
    [190, 186, 100, 16],
    [120, 110, 170, 12],
  ].map(
    ([x, y, length, height]) =>
      `M${x} ${y}L${x + length} ${y - length * 0.45}V${y - length * 0.45 + height}L${x} ${y + height}Z`,
  );

/** Only one: two beside each other are the runes of the SS. */
const bolt = 'M136 56L78 186H122L92 296L222 148H172L206 56Z';

const flames =
  'M30 300V214C42 226 48 232 52 244C62 222 58 198 72 172C76 200 92 212 94 238C104 228 108 214 106 196C122 212 128 232 126 250C136 242 142 228 142 206C142 190 148 176 156 164C158 190 176 206 174 246C184 238 190 222 188 202C202 214 206 230 206 246C218 232 214 204 228 180C232 204 240 218 244 240C250 230 258 222 270 214V300Z';

/**
 * Its three peaks are also where the caps of `snow` start, so a peak has to be moved in both.
 */
const mountains = 'M30 300V250L74 186L96 214L146 142L190 206L214 176L270 256V300Z';
/**
 * Cut out of the mountains rather than painted, so the shirt itself shows as snow.
 */
const snow =
  'M146 142L166 171L154 180L146 170L136 182L126 171ZM74 186L86 201L76 208L64 201ZM214 176L228 196L216 204L200 194Z';

/**
 * Patches closed one by one, which may overlap or cross the edge, as they are united and then cut
 * to the shirt.
 */
const camouflage = [
  'M60 60C84 52 92 74 112 66C126 60 128 84 112 92C92 102 84 88 70 96C56 102 44 72 60 60Z',
  'M170 52C186 40 206 50 214 70C220 88 204 96 192 88C180 80 158 66 170 52Z',
  'M130 112C150 100 164 118 186 110C206 104 214 124 196 134C176 146 160 132 144 142C126 150 114 124 130 112Z',
  'M36 146C58 138 66 156 84 152C102 150 104 172 88 180C70 188 58 176 36 186Z',
  'M216 142C234 132 250 146 264 140V188C246 190 240 176 224 178C206 178 200 152 216 142Z',
  'M112 186C130 174 144 190 160 184C180 178 192 196 176 208C160 220 146 206 130 214C110 222 98 198 112 186Z',
  'M52 214C70 206 84 222 92 236C98 252 78 258 64 250C48 242 36 224 52 214Z',
  'M196 222C216 212 226 228 246 222C262 220 262 246 244 252C224 260 214 246 200 252C184 256 180 230 196 222Z',
  'M104 250C124 240 140 256 158 250C176 246 184 266 168 276C150 288 136 274 118 282C100 286 88 262 104 250Z',
];

/** In the order of their ids, which shirts have in use: new ones come last. */
export const jerseys: readonly (() => string)[] = [
  () => hoop(128, 62),
  () => union(both(band(30, 132, 31, 170)), collar(13)),
  () => union(collar(9), armholes(9)),
  () => union(both('M30 112C84 128 98 214 62 310H30Z'), collar(9)),
  () => union(...upTo(12).map((i) => band(54 + i * 17, 0, 4, 310))),
  () => union(band(64, 0, 30, 310), band(135, 0, 30, 310), band(206, 0, 30, 310)),
  () => union(...[48, 104, 160, 216, 272].map((y) => hoop(y, 28))),
  () => 'M68 0H126L270 232V310H256Z',
  () => band(150, 0, 120, 310),
  () => union(band(0, 0, 150, 158), band(150, 158, 150, 150)),
  () => chevron(70, 46),
  () => union(chevron(62, 18), chevron(96, 18), chevron(130, 18)),
  () => union(band(104, 0, 92, 310), both(band(88, 0, 8, 310))),
  () => symmetric('M150 112C104 112 72 96 30 132V0H150'),
  () => union(...dots()),
  () => union(bolt, collar(9)),
  () => flames,
  () => union(without(wave(196), wave(214)), without(wave(232), wave(250)), wave(268)),
  () => union(without(mountains, snow), collar(9)),
  () =>
    union(
      star(98, 62, 15, 0.2),
      star(196, 74, 20, -0.2),
      star(140, 100, 11),
      star(72, 150, 20, -0.3),
      star(230, 152, 13, 0.3),
    ) +
    union(
      star(228, 212, 21, 0.2),
      star(64, 216, 12),
      star(92, 262, 17, 0.3),
      star(200, 268, 12),
      star(152, 270, 19, -0.2),
    ),
  () => union(...checks()),
  () => union(...argyle(), both('M66 90L98 124L66 158L34 124Z'), both('M66 190L98 224L66 258L34 224Z')),
  () =>
    union(
      ...['M30 160H270', 'M150 20V310', 'M66 20Q132 160 66 310', 'M234 20Q168 160 234 310'].map((d) => stroked(d, 11)),
    ),
  () => both(union(...tigerStripes())),
  () => union(...[122, 156].map((y) => stroked(`M28 ${y}l30 34l30 -34l30 34l32 -34l32 34l30 -34l30 34l30 -34`, 14))),
  () => union(...honeycomb()),
  () => union(...speedLines()),
  () => union(...camouflage),
];
