/** A court under the open sky: hills in the evening, lamps on a cable, a bench. */
import { glow, light, line, mix, black, white, n, type Rgb, stop, wash } from '../brushes/svg';
import { ridge } from './woods';

/** A low wall where the ground begins. */
export const kerb = (w: number, h: number, paint: Rgb) =>
  wash(0, h * 0.95, w, h * 0.05, [
    stop(0, mix(paint, white, 0.35)),
    stop(0.16, paint),
    stop(1, mix(paint, black, 0.5)),
  ]);

/** What is left of the day behind the hills. */
export const evening = (w: number, h: number, high: Rgb, middle: Rgb, low: Rgb) => {
  const dark = mix(high, black, 0.6);
  return (
    wash(0, 0, w, h, [stop(0, high), stop(0.42, middle), stop(0.76, low)]) +
    light([0.18, 0.5, 0.82].map((x) => glow(w * x, h * 0.78, w * 0.22, h * 0.5, mix(low, white, 0.3), 0.5)).join('')) +
    ridge(w, {
      y: h * 0.56,
      lift: h * 0.09,
      grow: 0,
      wood: mix(middle, high, 0.35),
      mist: mix(middle, low, 0.5),
      seed: 4,
      foot: h,
    }) +
    ridge(w, {
      y: h * 0.72,
      lift: h * 0.08,
      grow: h * 0.1,
      wood: dark,
      mist: mix(middle, low, 0.3),
      seed: 8,
      foot: h,
    })
  );
};

/** Lamps on a cable from post to post, sagging between them. */
export const festoon = (w: number, h: number, posts: readonly number[], lamp: Rgb) => {
  const top = h * 0.5,
    sag = h * 0.15;
  const spans = posts.slice(1).map((to, i) => [posts[i] * w, to * w] as const);
  const hang = (t: number) => top + sag * (1 - (2 * t - 1) ** 2);
  return (
    posts
      .map((x) => wash(x * w - h * 0.012, top - h * 0.03, h * 0.024, h, [stop(0, [74, 68, 74]), stop(1, [30, 29, 36])]))
      .join('') +
    spans
      .map(([a, b]) => {
        const points = Array.from({ length: 17 }, (_, i) => `${n(a + ((b - a) * i) / 16)} ${n(hang(i / 16))}`);
        return line(`M${points.join('L')}`, [22, 22, 30], h * 0.007);
      })
      .join('') +
    light(
      spans
        .map(([a, b]) =>
          [1, 3, 5, 7, 9, 11]
            .map((i) => {
              const x = a + ((b - a) * i) / 12,
                y = hang(i / 12) + h * 0.02;
              return (
                glow(x, y, h * 0.2, h * 0.2, lamp, 0.35) +
                glow(x, y, h * 0.075, h * 0.075, mix(lamp, white, 0.4), 1) +
                `<circle cx="${n(x)}" cy="${n(y)}" r="${n(h * 0.015)}" fill="#fff6e0"/>`
              );
            })
            .join(''),
        )
        .join(''),
    )
  );
};

/** A park bench from the front, its foot at x, y. */
export const bench = (x: number, y: number, size: number) =>
  [-0.8, 0.8]
    .map((k) =>
      wash(x + (k - 0.05) * size, y - size * 0.55, size * 0.1, size * 0.55, [
        stop(0, [44, 44, 54]),
        stop(1, [20, 20, 26]),
      ]),
    )
    .join('') +
  [0.95, 0.78, 0.61, 0.34]
    .map((t, i) =>
      wash(
        x - size,
        y - size * t,
        size * 2,
        size * (i === 3 ? 0.1 : 0.13),
        [stop(0, [206, 134, 80]), stop(0.2, [132, 82, 52]), stop(1, [70, 46, 36])],
        undefined,
        size * 0.03,
      ),
    )
    .join('');
