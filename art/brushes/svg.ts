/** Light, shade and softness as SVG. Everything returns markup; gradients travel with the shape that uses them. */
import { png } from '../solid/png';

export type Rgb = readonly [number, number, number];
export type Stop = readonly [offset: number, colour: Rgb, alpha?: number];

export const stop = (offset: number, colour: Rgb, alpha = 1): Stop => [offset, colour, alpha];

let serial = 0;
const name = () => `a${serial++}`;
export const n = (v: number) => String(Math.round(v * 100) / 100);
export const css = ([r, g, b]: Rgb, a = 1) =>
  a === 1 ? `rgb(${r | 0},${g | 0},${b | 0})` : `rgba(${r | 0},${g | 0},${b | 0},${n(a)})`;

export const white: Rgb = [255, 255, 255];
export const black: Rgb = [0, 0, 0];
export const mix = (a: Rgb, b: Rgb, t: number): Rgb => [0, 1, 2].map((i) => a[i] + (b[i] - a[i]) * t) as unknown as Rgb;

/** The same numbers on every run, so that a picture changes only when its drawing does. */
export const dice = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0;
  let t = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
};

const stops = (list: readonly Stop[]) =>
  list
    .map(
      ([o, c, a = 1]) =>
        `<stop offset="${n(o)}" stop-color="${css(c)}" stop-opacity="${Math.round(a * 1000) / 1000}"/>`,
    )
    .join('');

/** Rectangle filled from top to bottom, or in another direction: [x1, y1, x2, y2] as shares of the box. */
export const wash = (
  x: number,
  y: number,
  w: number,
  h: number,
  list: readonly Stop[],
  way: readonly number[] = [0, 0, 0, 1],
  round = 0,
) => {
  const id = name();
  return (
    `<linearGradient id="${id}" x1="${way[0]}" y1="${way[1]}" x2="${way[2]}" y2="${way[3]}">${stops(list)}</linearGradient>` +
    `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(round)}" fill="url(#${id})"/>`
  );
};

export const path = (d: string, list: readonly Stop[] | Rgb, way: readonly number[] = [0, 0, 0, 1], rest = '') => {
  if (typeof list[0] === 'number') return `<path d="${d}" fill="${css(list as Rgb)}" ${rest}/>`;
  const id = name();
  return `<linearGradient id="${id}" x1="${way[0]}" y1="${way[1]}" x2="${way[2]}" y2="${way[3]}">${stops(list as Stop[])}</linearGradient><path d="${d}" fill="url(#${id})" ${rest}/>`;
};

export const line = (d: string, colour: Rgb, width: number, alpha = 1, rest = '') =>
  `<path d="${d}" fill="none" stroke="${css(colour)}" stroke-opacity="${n(alpha)}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round" ${rest}/>`;

/** Soft round light, gone at its edge; falls off like light does, not like a plain gradient. */
export const glow = (x: number, y: number, rx: number, ry: number, colour: Rgb, strength = 1, turn = 0) => {
  const id = name();
  const fall = [0, 0.12, 0.25, 0.4, 0.55, 0.7, 0.85, 1].map((t): Stop => [
    t,
    colour,
    strength * Math.exp(-5.2 * t * t) * (1 - t ** 4),
  ]);
  return (
    `<radialGradient id="${id}">${stops(fall)}</radialGradient>` +
    `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="url(#${id})"${turn ? ` transform="rotate(${turn} ${n(x)} ${n(y)})"` : ''}/>`
  );
};

/** Light adds up instead of covering. */
export const light = (content: string) => `<g style="mix-blend-mode:screen">${content}</g>`;

/** A lamp behind something draws its edge on the side to which `dx` and `dy` lead away from; they say how wide, in pixels. */
export const rimLit = (w: number, h: number, content: string, colour: Rgb, dx: number, dy: number) => {
  const id = name();
  const rim = (wide: number, alpha: number, result: string) =>
    `<feOffset in="SourceAlpha" dx="${n(dx * wide)}" dy="${n(dy * wide)}"/><feComposite in="SourceAlpha" operator="out" result="dark"/>` +
    `<feFlood flood-color="${css(colour)}" flood-opacity="${alpha}"/><feComposite in2="dark" operator="in" result="${result}"/>`;
  return (
    `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" width="${n(w)}" height="${n(h)}" color-interpolation-filters="sRGB">` +
    rim(1.6, 0.35, 'soft') +
    rim(0.8, 0.85, 'sharp') +
    `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="soft"/><feMergeNode in="sharp"/></feMerge></filter>` +
    `<g filter="url(#${id})">${content}</g>`
  );
};

export const soft = (content: string, radius: number) => {
  const id = name();
  return `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="${n(radius)}"/></filter><g filter="url(#${id})">${content}</g>`;
};

/** Keeps only what lies under the light parts of the mask. */
export const masked = (content: string, mask: string) => {
  const id = name();
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-9999" y="-9999" width="19999" height="19999">${mask}</mask><g mask="url(#${id})">${content}</g>`;
};

export const clipped = (content: string, shape: string) => {
  const id = name();
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${content}</g>`;
};

export const frame = (x: number, y: number, w: number, h: number, r: number) =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(r)}"/>`;

export const at = (x: number, y: number, content: string, scale = 1, turn = 0) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${content}</g>`;

export const mirror = (content: string, width: number) =>
  `<g transform="translate(${n(width)} 0) scale(-1 1)">${content}</g>`;

export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Rays from one point, uneven in width and strength, gone before `reach`; `flat` presses the circle into an oval. */
export const rays = (
  x: number,
  y: number,
  reach: number,
  colour: Rgb,
  strength = 0.5,
  count = 18,
  flat = 1,
  seed = 7,
) => {
  const roll = dice(seed),
    id = name();
  const fall = [0, 0.1, 0.25, 0.45, 0.7, 0.9, 1].map((t): Stop => [t, colour, strength * (1 - t) ** 1.7]);
  let out = '';
  for (let i = 0; i < count; i++) {
    const a = ((i + roll() * 0.6) / count) * Math.PI * 2,
      wide = (0.25 + roll() * 0.75) * (1.8 / count),
      power = 0.4 + roll() * 0.6;
    const p = (t: number) => `${n(Math.cos(t) * reach)} ${n(Math.sin(t) * reach)}`;
    // Soft edges from layers: a blur would reach far outside the picture, which the renderer does not survive.
    for (const k of [1, 0.78, 0.56, 0.34])
      out += `<path d="M0 0L${p(a - wide * k)}L${p(a + wide * k)}Z" fill="url(#${id})" fill-opacity="${n(power * 0.32)}"/>`;
  }
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${n(reach)}">${stops(fall)}</radialGradient>` +
    `<g transform="translate(${n(x)} ${n(y)}) scale(1 ${n(flat)})">${out}</g>`
  );
};

/** Beam of a lamp from above to the ground: bright core, soft sides; `rest` is what is left of it at the end. */
export const beam = (
  x0: number,
  y0: number,
  w0: number,
  x1: number,
  y1: number,
  w1: number,
  colour: Rgb,
  strength = 0.5,
  rest = 0.12,
) => {
  // Painted pixel by pixel and stretched: stacked or blurred shapes would show steps.
  const left = Math.min(x0 - w0 / 2, x1 - w1 / 2),
    wide = Math.max(x0 + w0 / 2, x1 + w1 / 2) - left,
    cols = 240,
    rows = 160;
  const pixels = new Uint8Array(cols * rows * 4),
    roll = dice(1);
  for (let j = 0; j < rows; j++)
    for (let i = 0; i < cols; i++) {
      const t = (j + 0.5) / rows,
        k = (j * cols + i) * 4;
      const u = Math.abs(left + ((i + 0.5) / cols) * wide - x0 - (x1 - x0) * t) / ((w0 + (w1 - w0) * t) / 2);
      const along = rest + (1 - rest) * (1 - t) ** 1.5,
        foot = Math.min(1, (1 - t) / (0.02 + 0.1 * (1 - Math.min(1, u) ** 2)));
      const alpha = u < 1 ? strength * 0.62 * along * foot * Math.exp(-2.2 * u * u) * (1 - u ** 4) : 0;
      pixels.set([...colour, Math.min(255, alpha * 255 + roll() * (alpha ? 1 : 0))], k);
    }
  return `<image x="${n(left)}" y="${n(y0)}" width="${n(wide)}" height="${n(y1 - y0)}" preserveAspectRatio="none" href="data:image/png;base64,${png(pixels, cols, rows).toString('base64')}"/>`;
};

/** Sparks and dust: many tiny lights, a few with a cross. */
export const sparks = (
  x: number,
  y: number,
  w: number,
  h: number,
  count: number,
  colour: Rgb,
  size: number,
  seed = 3,
) => {
  const roll = dice(seed);
  let out = '';
  for (let i = 0; i < count; i++) {
    const px = x + roll() * w,
      py = y + roll() * h,
      r = size * (0.3 + roll() ** 3);
    out +=
      glow(px, py, r * 3, r * 3, colour, 0.55) +
      `<circle cx="${n(px)}" cy="${n(py)}" r="${n(r * 0.5)}" fill="${css(mix(colour, white, 0.7))}"/>`;
    if (r > size * 0.8) out += glow(px, py, r * 7, r * 0.7, white, 0.8) + glow(px, py, r * 0.7, r * 7, white, 0.8);
  }
  return out;
};

/** Drifting haze: noise turned into transparency, kept where `mask` is light. */
export const smoke = (w: number, h: number, colour: Rgb, mask: string, { strength = 1, size = 0.3, seed = 2 } = {}) => {
  const id = name(),
    f = 1 / (h * size);
  const [r, g, b] = colour.map((c) => n(c / 255));
  return masked(
    `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" width="${n(w)}" height="${n(h)}" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${f.toFixed(5)} ${(f * 1.5).toFixed(5)}" numOctaves="5" seed="${seed}"/>` +
      `<feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} ${n(2.6 * strength)} 0 0 0 ${n(-0.85 * strength)}"/></filter><rect width="${n(w)}" height="${n(h)}" filter="url(#${id})"/>`,
    mask,
  );
};
