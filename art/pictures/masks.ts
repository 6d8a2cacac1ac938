/** Light and shade that lie over the vectors of crests and shirts, cut from the same forms. */
import type { LogoElement } from '../../src/emblems/logos';
import { logoShapes } from '../../src/emblems/logoShapes';
import { logoSymbols } from '../../src/emblems/logoSymbols';
import { SHIRTS } from '../../src/emblems/shirts';
import type { Drawing, Drawings } from '../drawing';
import { black, clipped, glow, line, masked, n, path, type Rgb, soft, stop, wash, white } from '../svg';

const form = ({ tag, ...place }: LogoElement, rest = '') =>
  `<${tag} ${Object.entries(place)
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ')} ${rest}/>`;

const inBox = (w: number, content: string) => `<g transform="scale(${n(w / 300)})">${content}</g>`;
const all = '<rect width="300" height="300" fill="#fff"/>';
/** Shade that grows towards the lower right, where the form turns away from the light. */
const underside = (forms: string, shift: number, blur: number, strength: number) =>
  masked(
    wash(0, 0, 300, 300, [stop(0, black, 0), stop(0.5, black, 0), stop(1, black, strength)], [0, 0, 1, 1]),
    all + soft(`<g transform="translate(${-shift} ${-shift * 1.3})" fill="#000">${forms}</g>`, blur),
  );
const slope = (near: number, far: number) =>
  wash(
    0,
    0,
    300,
    300,
    [stop(0, white, near), stop(0.48, white, 0), stop(0.52, black, 0), stop(1, black, far)],
    [0.1, 0, 0.9, 1],
  );

const shapeMask =
  (body: LogoElement, band: LogoElement): Drawing =>
  (w) => {
    const forms = form(body) + form(band);
    const edges = `<g fill="none" stroke="#fff" stroke-width="7" stroke-linejoin="round">${form(band)}</g>`;
    return inBox(
      w,
      clipped(
        path('M0 0H300L0 270Z', [stop(0, white, 0.32), stop(1, white, 0.06)], [0, 0, 0.6, 1]) +
          underside(forms, 8, 7, 0.5) +
          masked(slope(0.75, 0.6), edges),
        forms,
      ),
    );
  };

/** A thin dark gap all around lifts the symbol off its ground, whatever their colours are. */
const symbolMask =
  (body: readonly LogoElement[], contour: readonly LogoElement[]): Drawing =>
  (w) => {
    const forms = [...body, ...contour].map((one) => form(one)).join('');
    const gap = masked(
      `<g fill="none" stroke="#000" stroke-opacity="0.62" stroke-width="9" stroke-linejoin="round">${forms}</g>`,
      `${all}<g fill="#000">${forms}</g>`,
    );
    return inBox(w, gap + clipped(glow(96, 80, 160, 160, white, 0.6) + underside(forms, 7, 5, 0.55), forms));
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
