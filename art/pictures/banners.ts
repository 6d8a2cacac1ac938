/** Banners of heavy cloth that hang across the titles of great moments. */
import type { Drawing, Drawings } from '../drawing';
import { black, glow, light, line, mix, n, path, type Rgb, stop, white } from '../svg';
import { nights } from './titles';

const GOLD: Rgb = [255, 204, 92];

/** Cloth that rolls in soft folds: light and dark across, one after the other. */
const folds = (colour: Rgb) =>
  [0, 0.09, 0.2, 0.33, 0.5, 0.67, 0.8, 0.91, 1].map((at, i) =>
    stop(at, i % 2 ? mix(colour, black, 0.3) : mix(colour, white, i === 4 ? 0.12 : 0.05)),
  );

const banner =
  (tint: Rgb): Drawing =>
  (w, h) => {
    const cloth = mix(tint, black, 0.32);
    const end = w * 0.055,
      drop = h * 0.16,
      top = h * 0.08,
      foot = h * 0.8;
    /** Its upper and lower edge sag a little in the middle. */
    const edge = (y: number) => `Q${n(w / 2)} ${n(y + h * 0.1)}`;
    const front = `M${n(end)} ${n(top)}${edge(top)} ${n(w - end)} ${n(top)}V${n(foot)}${edge(foot)} ${n(end)} ${n(foot)}Z`;
    const tail = (flip: boolean) => {
      const x = (share: number) => n(flip ? w - share * end : share * end);
      return (
        path(`M${x(0)} ${n(top + drop)}H${x(1.5)}V${n(foot + drop)}H${x(0)}L${x(0.5)} ${n((top + foot) / 2 + drop)}Z`, [
          stop(0, mix(cloth, black, 0.25)),
          stop(1, mix(cloth, black, 0.6)),
        ]) + path(`M${x(1)} ${n(foot)}H${x(1.5)}V${n(foot + drop)}Z`, mix(cloth, black, 0.75))
      );
    };
    const hem = (y: number) =>
      line(`M${n(end)} ${n(y)}${edge(y)} ${n(w - end)} ${n(y)}`, mix(GOLD, black, 0.5), h * 0.045) +
      line(`M${n(end)} ${n(y - h * 0.008)}${edge(y - h * 0.008)} ${n(w - end)} ${n(y - h * 0.008)}`, GOLD, h * 0.022);
    return (
      tail(false) +
      tail(true) +
      path(front, folds(cloth), [0, 0, 1, 0]) +
      path(front, [stop(0, white, 0.16), stop(0.3, white, 0), stop(0.65, black, 0), stop(1, black, 0.4)]) +
      light(glow(w / 2, h * 0.45, w * 0.3, h * 0.36, tint, 0.5)) +
      hem(top + h * 0.06) +
      hem(foot - h * 0.05)
    );
  };

export const pictures: Drawings = Object.fromEntries(
  Object.entries(nights)
    .filter(([name]) => name !== 'mvp')
    .map(([name, { tint }]) => [`banner_${name}`, banner(tint)]),
);
