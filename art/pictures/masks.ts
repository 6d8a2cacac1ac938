/** Light and shade that lie over the vectors of logos and shirts, cut from the same forms. */
import type { LogoElement } from '../../src/emblems/logos';
import { logoShapes } from '../../src/emblems/logoShapes';
import { logoSymbols } from '../../src/emblems/logoSymbols';
import { SHAPE, SHIRTS } from '../../src/emblems/shirts';
import type { Drawing, Drawings } from '../drawing';
import { smooth } from '../brushes/noise';
import { coverage, depthOf, Field, lightOn, shading } from '../brushes/relief';
import { black, clipped, masked, n, stop, wash, white } from '../brushes/svg';

const { abs, exp, hypot, max, min } = Math;

const form = ({ tag, ...place }: LogoElement, rest = '') =>
  `<${tag} ${Object.entries(place)
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ')} ${rest}/>`;

/** How wide the slanted sides of a logo's rim are. */
const CHAMFER = 5;

/** A thick rim of polished metal around a field of enamel, which keeps its full colours. */
const shapeMask =
  (body: LogoElement, band: LogoElement): Drawing =>
  (w) => {
    const size = 2 * w;
    const rim = coverage(size, form(band));
    const whole = coverage(size, form(body) + form(band));
    const enamel = Field.of(size, (k) => whole.values[k] * (1 - rim.values[k]));
    const [thick, deep] = [depthOf(rim), depthOf(enamel)];
    const onRim = lightOn(Field.of(size, (k) => min(thick.values[k], CHAMFER)).blurred(2.5));
    const cast = rim.blurred(size * 0.012);
    return shading(w, (k, x, y) => {
      if (whole.values[k] < 0.5) return 0;
      const [u, v] = [(x * 2) / size - 1, (y * 2) / size - 1];
      if (rim.values[k] > 0.5) {
        // The flat top shows the lamp on the upper left and, weaker, one from behind.
        const round = (u * 0.6 + v * 0.8) / hypot(u, v);
        const top = 0.14 + 0.4 * smooth(0.6, 0.75, -round) + 0.24 * smooth(0.86, 0.93, round);
        const key = onRim(x, y);
        return key * 1.15 + top * smooth(0.3, 0.1, abs(key));
      }
      const depth = deep.values[k];
      return (
        0.2 * smooth(0.5, -0.9, u * 0.5 + v) * smooth(2, 12, depth) -
        0.5 * cast.at(x - size * 0.016, y - size * 0.022) -
        0.1 * smooth(-0.2, 0.9, v)
      );
    });
  };

/** Cut from three planes, a light, a middle and a dark one, that lie over the field. */
const symbolMask =
  (body: readonly LogoElement[], contour: readonly LogoElement[]): Drawing =>
  (w) => {
    const size = 2 * w;
    const drawn = (elements: readonly LogoElement[]) => coverage(size, elements.map((one) => form(one)).join(''));
    const [wires, whole] = [drawn(contour), drawn([...body, ...contour])];
    const cells = Field.of(size, (k) => whole.values[k] * (1 - wires.values[k]));
    const [outer, inner] = [depthOf(whole), depthOf(cells)];
    // The planes of thin things, such as a bridge, would run into one another; each of their parts has its own.
    const thin = outer.values.reduce((most, depth) => max(most, depth), 0) < 32;
    const roof = lightOn(thin ? inner.blurred(3) : outer.blurred(size * 0.02));
    const shade = whole.blurred(size * 0.012);
    return shading(w, (k, x, y) => {
      if (whole.values[k] < 0.5) return -shade.at(x - size * 0.012, y - size * 0.018) * 0.6;
      const key = roof(x, y);
      const plane = 0.34 * smooth(0.12, 0.2, key) - 0.2 * smooth(-0.12, -0.2, key);
      // Polished edges, so that the form is seen even where all colours are the same.
      if (wires.values[k] > 0.5) return 0.2 * plane + 0.3 * smooth(3, 1, outer.values[k]);
      return plane + (0.24 - plane) * smooth(2, 0.7, inner.values[k]);
    });
  };

/** A fold runs out from each armpit. */
const FOLDS =
  'M46 128C68 146 84 186 86 268C75 214 64 180 46 164ZM254 128C232 146 216 186 214 268C225 214 236 180 254 164Z';

/** Cloth over a body, with a seam along its light edge; around it, the lamp behind it. */
const shirtMask: Drawing = (w) => {
  const size = 2 * w;
  const cloth = coverage(size, `<path d="${SHIRTS.shape}V330H45Z"/>`);
  const [deep, away] = [depthOf(cloth), depthOf(Field.of(size, (k) => 1 - cloth.values[k]))];
  const folds = coverage(size, `<path d="${FOLDS}"/>`).blurred(size * 0.02);
  const onFolds = lightOn(Field.of(size, (k) => folds.values[k] * 16));
  return shading(w, (k, x, y) => {
    const [u, v] = [(x * 2) / size - 1, (y * 2) / size - 1];
    const outside = away.values[k];
    if (outside) return 0.36 * exp(-outside / 2.6) + 0.18 * exp(-outside / 26);
    const depth = deep.values[k];
    const round =
      0.16 * smooth(0.6, -0.9, u + v) -
      0.34 * smooth(0.2, 0.9, u) -
      0.16 * smooth(-0.4, -0.9, u) -
      0.14 * smooth(0, 1, v);
    const seam = smooth(5, 6.5, depth) * smooth(9, 7.5, depth);
    return round + 0.5 * onFolds(x, y) - 0.28 * seam + 0.4 * smooth(3, 1, depth);
  });
};

export const pictures: Drawings = {
  ...Object.fromEntries(
    Object.entries(logoShapes).map(([id, { body, outline }]) => [`mask_shape_${id}`, shapeMask(body, outline)]),
  ),
  ...Object.fromEntries(
    Object.entries(logoSymbols).map(([id, { body, outline }]) => [`mask_symbol_${id}`, symbolMask(body, outline)]),
  ),
  tee_shirt_mask: shirtMask,
  tee_shirt_mask_framed: (w, h) => clipped(shirtMask(w, h), `<path d="${SHAPE}" transform="scale(${w / 300})"/>`),
  mask_color: (w, h) => {
    const r = h * 0.16;
    return masked(
      wash(0, 0, w, h * 0.4, [stop(0, white, 0.6), stop(1, white, 0.02)]) +
        wash(0, h * 0.66, w, h * 0.34, [stop(0, black, 0), stop(1, black, 0.5)]),
      `<rect width="${w}" height="${h}" rx="${n(r)}" fill="#fff"/>`,
    );
  },
};
