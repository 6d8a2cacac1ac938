/** Where each competition is at home, wide and calm: its trophy stands before the brightest spot, its name beside it. */
import { bowl } from './arena';
import { aurora } from './aurora';
import { hall } from '../backdrops';
import type { Drawing } from '../drawing';
import { cloud, clouds, smooth } from '../brushes/noise';
import { painting } from '../brushes/painting';
import { beam, black, css, dice, light, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';
import { ridge } from './woods';

const { abs, exp, hypot, min } = Math;

/** The share of the width at which a trophy stands. */
export const STAND = 0.205;

const stars = (w: number, h: number, count: number, colour: Rgb) => {
  const roll = dice(5);
  return Array.from({ length: count }, () => {
    const r = h * (0.003 + 0.007 * roll() ** 4);
    return `<circle cx="${n(w * roll())}" cy="${n(h * roll())}" r="${n(r)}" fill="${css(colour)}" fill-opacity="${n(0.3 + 0.6 * roll())}"/>`;
  }).join('');
};

/** The full bowl under its lamps. */
const floodlit: Drawing = (w, h) =>
  bowl({ w, h, tint: [226, 30, 26], rim: 0.24, floor: 0.8, lamps: [], glare: 1.3, crowdBlur: 5 }) +
  light(
    [0.52, 0.74, 0.97]
      .map((x, i) => beam(w * x, 0, w * 0.02, w * (x - 0.2), h * 0.98, w * 0.2, [255, 150, 120], 0.5 - i * 0.06, 0.1))
      .join(''),
  );

/** Hills at sunset, the sun itself behind the cup. */
const goldenHour: Drawing = (w, h) => {
  const sky = painting(w, 0, h * 0.8, (x, y) => {
    const far = hypot((x / w - STAND) * 2.1, y / h - 0.62);
    const drift = smooth(0.5, 0.78, clouds((x / w) * 4 + 2, (y / h) * 6));
    const air = mix(mix([255, 196, 70], [226, 104, 14], smooth(0, 0.7, far)), [112, 34, 26], smooth(0.5, 1.7, far));
    return mix(air, [255, 190, 96], drift * 0.34);
  });
  return (
    sky +
    ridge(w, {
      y: h * 0.62,
      lift: h * 0.13,
      grow: 0,
      wood: [176, 78, 26],
      mist: [240, 138, 40],
      seed: 4,
      foot: h,
    }) +
    ridge(w, {
      y: h * 0.78,
      lift: h * 0.08,
      grow: h * 0.13,
      wood: [64, 24, 20],
      mist: [170, 74, 24],
      seed: 9,
      foot: h,
    })
  );
};

/** Towers with lit windows, and searchlights over the city. */
const city: Drawing = (w, h) => {
  const roll = dice(12);
  const row = (tall: number, wide: number, wall: Rgb, lamp: Rgb, lit: number) => {
    let out = '';
    for (let x = -wide; x < w;) {
      const [across, up] = [wide * (0.7 + 0.7 * roll()), h * tall * (0.55 + 0.6 * roll())];
      const top = h * 0.9 - up;
      out += wash(x, top, across * 0.97, up + h * 0.1, [
        stop(0, mix(wall, white, 0.1)),
        stop(1, mix(wall, black, 0.3)),
      ]);
      const step = h * 0.036;
      for (let wy = top + step; wy < h * 0.9; wy += step)
        for (let wx = x + step * 0.5; wx < x + across - step; wx += step * 0.8)
          if (roll() < lit)
            out += `<rect x="${n(wx)}" y="${n(wy)}" width="${n(step * 0.4)}" height="${n(step * 0.5)}" fill="${css(lamp)}" fill-opacity="${n(0.3 + 0.6 * roll())}"/>`;
      x += across;
    }
    return out;
  };
  return (
    wash(0, 0, w, h, [stop(0, [30, 14, 84]), stop(0.5, [96, 40, 190]), stop(0.9, [214, 96, 220])]) +
    stars(w, h * 0.4, 60, [226, 206, 255]) +
    light(
      [-0.13, 0.09, 0.4, 0.66]
        .map((lean, i) => {
          const x = w * [0.34, 0.6, 0.72, 0.96][i];
          return `<g transform="translate(0 ${n(h * 0.86)}) scale(1 -1)">${beam(x, 0, w * 0.008, x + (i % 2 ? 1 : -1) * w * 0.1 + lean, h * 0.86, w * 0.07, [206, 160, 255], 0.9, 0.2)}</g>`;
        })
        .join(''),
    ) +
    row(0.46, w * 0.05, [86, 40, 160], [236, 190, 255], 0.25) +
    row(0.27, w * 0.07, [38, 18, 86], [255, 206, 130], 0.34)
  );
};

/** Northern lights over snowy mountains. */
const northernLights: Drawing = (w, h) =>
  aurora(w, h, {
    night: [
      [4, 26, 46],
      [10, 92, 84],
    ],
    veil: [
      [40, 236, 130],
      [30, 170, 190],
    ],
    far: [60, 130, 190],
  }) +
  light(stars(w, h * 0.42, 70, [214, 255, 236])) +
  ridge(w, { y: h * 0.7, lift: h * 0.17, grow: 0, wood: [22, 112, 98], mist: [84, 210, 160], seed: 6, foot: h }) +
  ridge(w, { y: h * 0.82, lift: h * 0.07, grow: h * 0.14, wood: [5, 40, 40], mist: [20, 110, 86], seed: 3, foot: h });

/** The earth at sunrise, from so far above that all nations are in sight. */
const orbit: Drawing = (w, h) => {
  const reach = w * 1.15;
  const middle = [w * 0.36, h * 0.7 + reach] as const;
  const globe = painting(w, 0, h, (x, y) => {
    const above = (hypot(x - middle[0], y - middle[1]) - reach) / h;
    const dawn = exp(-(((x / w - STAND) / 0.3) ** 2));
    if (above > 0) {
      const air = 0.95 * exp(-above * (13 - 8 * dawn)) + 0.42 * exp(-above * 2.2);
      return mix([5, 18, 58], mix([20, 150, 232], [150, 240, 255], dawn * exp(-above * 7)), min(1, air));
    }
    const land = smooth(0.5, 0.56, clouds((x / w) * 7 + 1, (above + 1) * 3.4));
    const lamps = land * smooth(0.62, 0.82, cloud(x / (h * 0.016), y / (h * 0.012))) * smooth(0, -0.05, above);
    const sea = mix([6, 52, 112], [8, 96, 120], land);
    return mix(mix(sea, [70, 200, 250], exp(above * 20) * 0.8), [255, 214, 130], lamps);
  });
  return globe + light(stars(w, h * 0.6, 110, [206, 236, 255]));
};

/** A hall in the morning, the sun through its tall windows. */
const morning: Drawing = (w, h) =>
  hall(w, h, [30, 92, 190], [180, 220, 255], [120, 190, 255], 9) +
  light(
    [0.08, 0.3, 0.52, 0.74, 0.96]
      .map((x) => beam(w * x, 0, w * 0.07, w * (x - 0.12), h, w * 0.16, [140, 200, 255], 0.6, 0.3))
      .join(''),
  ) +
  painting(w, h * 0.84, h, (x, y) => {
    const plank = abs(((x - w / 2) / (y - h * 0.5) / 0.4) % 1) < 0.06;
    return mix([14, 40, 96], [70, 130, 220], plank ? 0.1 : 0.3 + 0.3 * cloud(x / (h * 0.4), y / h));
  });

export const venues = { floodlit, goldenHour, city, northernLights, orbit, morning };
