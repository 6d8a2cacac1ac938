/** Light and shade that lie over the vectors of crests and shirts, cut from the same forms. */
import type { LogoElement } from '../../src/emblems/logos';
import { logoShapes } from '../../src/emblems/logoShapes';
import { logoSymbols } from '../../src/emblems/logoSymbols';
import { SHIRTS } from '../../src/emblems/shirts';
import type { Drawing, Drawings } from '../drawing';
import { smooth } from '../brushes/noise';
import { coverage, depthOf, fading, Field, lightOn, rounded, shading } from '../brushes/relief';
import { black, clipped, line, masked, n, type Rgb, soft, stop, wash, white } from '../brushes/svg';

const form = ({ tag, ...place }: LogoElement, rest = '') =>
  `<${tag} ${Object.entries(place)
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ')} ${rest}/>`;

const inBox = (w: number, content: string) => `<g transform="scale(${n(w / 300)})">${content}</g>`;

/** A rim of polished metal around wet enamel. */
const shapeMask =
  (body: LogoElement, band: LogoElement): Drawing =>
  (w) => {
    const size = 2 * w;
    const rim = coverage(size, form(band));
    const whole = coverage(size, form(body) + form(band));
    const enamel = Field.of(size, (k) => whole.values[k] * (1 - rim.values[k]));
    const [thick, deep] = [depthOf(rim), depthOf(enamel)];
    const onRim = lightOn(Field.of(size, (k) => rounded(thick.values[k], 9)).blurred(2));
    const onEnamel = lightOn(Field.of(size, (k) => rounded(deep.values[k], 46) * 0.34).blurred(4));
    const shade = rim.blurred(size * 0.012);
    return shading(w, (k, x, y) => {
      if (whole.values[k] < 0.5) return 0;
      if (rim.values[k] > 0.5) {
        const { key, shine, rim: warm } = onRim(x, y);
        return 0.27 + key * 0.8 + shine * 0.9 + warm * 0.6;
      }
      const { key, rim: warm } = onEnamel(x, y);
      const depth = deep.values[k];
      const [u, v] = [(x * 300) / size - 150, (y * 300) / size - 150];
      // A window's reflection keeps away from the rim, as it does in drops.
      const gloss = smooth(5, 9, depth) * smooth(3, -3, v + 34 - u * 0.42 + (u * u) / 420);
      const cast = shade.at(x - size * 0.018, y - size * 0.024) * 0.62 + fading(depth, 2.2) * 0.4;
      return key * 0.5 + warm * 0.2 + gloss * (0.3 - v / 900) - cast;
    });
  };

/** Raised enamel between wires; the shadow below lifts the symbol off its ground. */
const symbolMask =
  (body: readonly LogoElement[], contour: readonly LogoElement[]): Drawing =>
  (w) => {
    const size = 2 * w;
    const drawn = (elements: readonly LogoElement[]) => coverage(size, elements.map((one) => form(one)).join(''));
    const [wires, whole] = [drawn(contour), drawn([...body, ...contour])];
    const cells = Field.of(size, (k) => whole.values[k] * (1 - wires.values[k]));
    const [thick, deep] = [depthOf(wires), depthOf(cells)];
    const away = depthOf(Field.of(size, (k) => 1 - whole.values[k]));
    const onWires = lightOn(Field.of(size, (k) => rounded(thick.values[k], 5)).blurred(2));
    const onCells = lightOn(Field.of(size, (k) => rounded(deep.values[k], 9) * 0.62).blurred(2));
    const shade = whole.blurred(size * 0.014);
    return shading(w, (k, x, y) => {
      if (whole.values[k] < 0.5) {
        return -shade.at(x - size * 0.016, y - size * 0.024) * 0.75 - fading(away.values[k], 2.5) * 0.5;
      }
      if (wires.values[k] > 0.5) {
        const { key, shine } = onWires(x, y);
        return 0.12 + key * 0.55 + shine * 0.35;
      }
      const { key, shine, rim } = onCells(x, y);
      return key * 0.62 + shine * 0.3 + rim * 0.15 - (x + 2 * y) / size / 6 + 0.2;
    });
  };

/** Threads so fine that only the light between them is seen. */
const weave = () => {
  let threads = '';
  for (let i = 0; i < 300; i += 4) threads += `M${i} 0V300M0 ${i}H300`;
  return line(threads, black, 1, 0.09);
};

/** Cloth over a body: light from the upper left, folds falling from the arms, seams around every edge. */
const shirtMask: Drawing = (w) => {
  const jersey = `<path d="${SHIRTS.shape}"/>`;
  const fold = (d: string, tone: Rgb, wide: number, alpha: number) => soft(line(d, tone, wide, alpha), wide * 0.36);
  return inBox(
    w,
    clipped(
      wash(
        0,
        0,
        300,
        300,
        [
          stop(0, black, 0.5),
          stop(0.24, black, 0.08),
          stop(0.4, black, 0),
          stop(0.64, black, 0),
          stop(0.8, black, 0.14),
          stop(1, black, 0.6),
        ],
        [0, 0, 1, 0],
      ) +
        weave() +
        wash(
          0,
          0,
          300,
          300,
          [stop(0, white, 0.16), stop(0.4, white, 0.04), stop(0.6, black, 0), stop(1, black, 0.22)],
          [0.2, 0, 0.6, 1],
        ) +
        fold('M70 146Q90 200 68 298', black, 13, 0.46) +
        fold('M90 160Q104 220 92 298', white, 7, 0.3) +
        fold('M108 178Q116 236 112 298', black, 8, 0.26) +
        fold('M232 146Q210 204 234 298', black, 14, 0.5) +
        fold('M211 166Q198 226 210 298', white, 7, 0.24) +
        fold('M192 186Q184 240 190 298', black, 8, 0.26) +
        fold('M58 244Q100 262 134 258', black, 7, 0.2) +
        fold('M244 250Q206 270 172 262', black, 7, 0.24) +
        fold('M112 30Q150 56 188 30', black, 8, 0.3) +
        `<g fill="none" stroke-linejoin="round"><path d="${SHIRTS.shape}" stroke="#000" stroke-opacity="0.34" stroke-width="12"/><path d="${SHIRTS.shape}" stroke="#fff" stroke-opacity="0.3" stroke-width="2.4" stroke-dasharray="5 4" transform="translate(150 150) scale(0.955) translate(-150 -150)"/></g>`,
      jersey,
    ),
  );
};

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(logoShapes).map(([id, { body, outline }]) => [`mask_shape_${id}`, shapeMask(body, outline)]),
  ),
  ...Object.fromEntries(
    Object.entries(logoSymbols).map(([id, { body, outline }]) => [`mask_symbol_${id}`, symbolMask(body, outline)]),
  ),
  tee_shirt_mask: shirtMask,
  mask_color: (w, h) => {
    const r = h * 0.16;
    return masked(
      wash(0, 0, w, h * 0.4, [stop(0, white, 0.6), stop(1, white, 0.02)]) +
        wash(0, h * 0.66, w, h * 0.34, [stop(0, black, 0), stop(1, black, 0.5)]),
      `<rect width="${w}" height="${h}" rx="${n(r)}" fill="#fff"/>`,
    );
  },
};
