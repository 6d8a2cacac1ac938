/** Heads of screens: titles and names stand on them, so they are calm but for the right third. */
import { bowl, calm, competition, titleShade, vignette } from '../courts/arena';
import { emeraldLight } from '../backdrops';
import { cone, pennant } from '../things/courtside';
import type { Drawings } from '../drawing';
import { ballRack, chalkBoard } from '../things/gear';
import { outOfFocus } from '../brushes/lens';
import { flag } from '../things/marks';
import { ball, clover } from '../things/props';
import { header, spotlitStar, shadowUnder } from '../scenes';
import { glyph } from '../solid/letters';
import { gold, matt } from '../solid/materials';
import { type Material, photo, place } from '../solid/studio';
import {
  at,
  beam,
  black,
  css,
  glow,
  light,
  line,
  mix,
  n,
  path,
  type Rgb,
  smoke,
  soft,
  sparks,
  stop,
  wash,
  white,
} from '../brushes/svg';

/** A thing once photographed and strewn in several sizes. */
const strewn = (
  image: string,
  places: readonly (readonly [x: number, y: number, size: number, turn: number, alpha?: number])[],
  unit: number,
) =>
  places
    .map(
      ([x, y, size, turn, alpha = 1]) =>
        `<g transform="translate(${n(x)} ${n(y)}) rotate(${turn}) scale(${n(size)}) translate(${n(-unit / 2)} ${n(-unit / 2)})"${alpha < 1 ? ` opacity="${alpha}"` : ''}>${image}</g>`,
    )
    .join('');

const globeLines = (x: number, y: number, r: number, colour: Rgb, alpha: number) =>
  light(
    glow(x, y, r * 1.5, r * 1.5, colour, 0.6) +
      [0.36, 0.72, 1]
        .map(
          (k) =>
            `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(r * k)}" ry="${n(r)}" fill="none" stroke="${css(mix(colour, white, 0.5))}" stroke-opacity="${n(alpha)}" stroke-width="${n(r * 0.022)}"/>`,
        )
        .join('') +
      [-0.6, -0.25, 0.25, 0.6]
        .map((t) => {
          const half = Math.sqrt(1 - t * t) * r;
          return line(
            `M${n(x - half)} ${n(y + t * r)}Q${n(x)} ${n(y + t * r + r * 0.12)} ${n(x + half)} ${n(y + t * r)}`,
            mix(colour, white, 0.5),
            r * 0.022,
            alpha,
          );
        })
        .join(''),
  );

/** Around the globe, clear of the name on the left and whole at the right edge. */
const flags = (w: number, h: number) => {
  const colours = [matt(214, 40, 30), matt(240, 240, 246), matt(250, 190, 20), matt(30, 150, 70), matt(20, 90, 200)];
  return colours
    .map((cloth, i) => {
      const a = ((i - 2) / 2) * 1.1 - Math.PI / 2;
      const [x, y] = [w * 0.85 + Math.cos(a) * h * 0.3, h * 0.66 + Math.sin(a) * h * 0.34];
      return photo(
        place(flag(cloth, gold), { turn: [0, -18, (i - 2) * -13] }),
        { width: h * 0.2, height: h * 0.24 },
        x - h * 0.1,
        y - h * 0.12,
      );
    })
    .join('');
};

const teamPennants = (w: number, h: number) => {
  const cloths: Rgb[] = [
    [48, 96, 160],
    [190, 120, 24],
    [70, 78, 104],
    [150, 40, 36],
    [30, 120, 150],
    [40, 110, 70],
  ];
  let out = '';
  for (const [row, size, blur] of [
    [0, 0.3, 2.4],
    [1, 0.4, 1.2],
    [2, 0.52, 0],
  ] as const)
    for (let i = 0; i < 5 - row; i++) {
      const x = w * (0.69 + i * (0.066 + row * 0.016) + row * 0.012);
      const image = photo(
        place(pennant(matt(...cloths[(i * 2 + row) % 6])), { turn: [0, -20 + i * 6, 0] }),
        { width: h * size * 0.62, height: h * size },
        x - h * size * 0.31,
        h * (0.17 + row * 0.1),
      );
      out += blur ? soft(image, blur) : image;
    }
  return out;
};

/** Half a court from above, basket at the top; two defenders and the way around them. */
const halfCourt = glyph(
  '<g stroke-width="0.8"><path d="M0.5 1H23.5V23.500H0.500Z"/><path d="M8 1V10.500H16V1M8.500 10.500A3.500 3.500 0 0 0 15.500 10.500"/><path d="M3 1V6Q4 16.500 12 16.500T21 6V1"/><circle cx="12" cy="3.300" r="1.200"/></g>' +
    '<g stroke-width="1.3"><path d="M15.500 18l3 3M18.500 18l-3 3M17 6.500l2.600 2.600M19.600 6.500l-2.600 2.600"/></g>',
);
const route = glyph(
  '<g stroke-width="1.6"><path d="M4.200 18.300l3 3M7.200 18.300l-3 3M4.300 15Q3.600 8.500 8.400 6.800"/></g><path d="M11.600 5.400L8.800 9.300L7.200 4.900Z" fill="#000" stroke-width="0.6"/>',
);

/** The board stands in the last fifth, clear of the title above and of the names beside it. */
const tactics = (w: number, h: number, ground?: Material) =>
  photo(
    place(chalkBoard(halfCourt, { wide: 2.1, tall: 1.9, ground, marks: route }), { turn: [0, -24, 0] }),
    { width: w * 0.21, height: h * 0.66 },
    w * 0.69,
    h * 0.27,
  );

/** The coach's board beside the court. */
const plan = (tint: Rgb, board?: Material) =>
  header(tint, (w, h) => shadowUnder(w * 0.795, h * 0.855, w * 0.12, h * 0.03) + tactics(w, h, board));

/** Cloth in the wind at the top of its pole, its folds in light and shade. */
const wavingFlag = (size: number, colour: Rgb) => {
  const to = (...points: number[]) => points.map((v) => n(v * size)).join(' ');
  const fold = (t: number, k: number) => stop(t, mix(colour, k > 0 ? white : black, Math.abs(k)));
  return (
    line(`M0 ${to(-0.04)}V${to(2.4)}`, [150, 164, 204], size * 0.05) +
    path(
      `M0 0C${to(0.3, -0.2, 0.5, 0.2, 0.8, 0.02)}S${to(1.1, -0.06, 1.24, 0.04)}L${to(1.16, 0.72)}C${to(0.95, 0.62, 0.85, 0.66, 0.74, 0.74)}S${to(0.3, 0.58, 0, 0.76)}Z`,
      [fold(0, -0.2), fold(0.2, 0.25), fold(0.42, -0.45), fold(0.64, 0.2), fold(0.82, -0.35), fold(1, 0.1)],
      [0, 0, 1, 0.15],
    )
  );
};

export const pictures: Drawings = {
  bg_supercup_header: header(competition.supercup, (w, h) =>
    light(
      beam(w * 0.68, h * 0.1, w * 0.02, w * 0.86, h * 0.94, w * 0.16, [150, 255, 170], 1.3, 0.6) +
        beam(w * 0.99, h * 0.1, w * 0.02, w * 0.81, h * 0.94, w * 0.16, [150, 255, 170], 1.3, 0.6) +
        glow(w * 0.835, h * 0.9, w * 0.16, h * 0.12, [190, 255, 200], 1),
    ),
  ),
  bg_world_nations_cup_header: header(
    competition.world_nations_cup,
    (w, h) => globeLines(w * 0.85, h * 0.66, h * 0.25, [20, 201, 218], 0.9) + flags(w, h),
  ),
  bg_trainings_header: header(
    [28, 108, 220],
    (w, h) =>
      soft(
        photo(
          place(ballRack(), { turn: [4, -24, 0] }),
          { width: w * 0.26, height: h * 0.6, stands: true },
          w * 0.72,
          h * 0.27,
        ),
        0.7,
      ) +
      photo(
        place(
          [
            ...place(cone(), { at: [-0.6, 0, 0] }),
            ...place(cone(), { at: [0.7, -0.1, 0.6], size: 1.1 }),
            ...place(ball(), { at: [0.1, -0.46, 1], size: 0.4, turn: [20, -30, 15] }),
          ],
          { turn: [10, -10, 0] },
        ),
        { width: w * 0.2, height: h * 0.4, stands: true },
        w * 0.79,
        h * 0.55,
      ),
  ),
  bg_team_rankings_header: header([206, 34, 44], teamPennants),
  bg_lucky_rewards_header: header([50, 160, 70], (w, h) => {
    const unit = Math.round(h * 0.4);
    const leaf = photo(place(clover(), { turn: [-10, 16, 0] }), { width: unit, height: unit });
    return (
      light(glow(w * 0.86, h * 0.55, w * 0.2, h * 0.6, [90, 220, 90], 0.7)) +
      strewn(
        leaf,
        [
          [w * 0.7, h * 0.4, 0.3, 20, 0.6],
          [w * 0.74, h * 0.78, 0.42, -30, 0.8],
          [w * 0.8, h * 0.48, 0.5, 10],
          [w * 0.87, h * 0.82, 0.62, 34],
          [w * 0.93, h * 0.46, 0.7, -14],
          [w * 0.95, h * 0.8, 0.42, 12],
          [w * 0.88, h * 0.28, 0.3, 40, 0.7],
        ],
        unit,
      ) +
      sparks(w * 0.66, h * 0.2, w * 0.34, h * 0.78, 40, [255, 214, 110], h * 0.01, 6)
    );
  }),
  bg_missions: plan([16, 138, 150]),
  special_season_bg_missions: plan(emeraldLight, matt(12, 84, 54)),
  special_season_bg_mvp_header: header(emeraldLight, spotlitStar),
  bg_match_header: (w, h) => {
    const lamps = [-4, -3, -2, -1, 0, 1, 2, 3, 4];
    return (
      wash(0, 0, w, h, [stop(0, [22, 26, 42]), stop(0.55, [34, 42, 66]), stop(1, [15, 17, 26])]) +
      lamps
        .map((i) =>
          line(
            `M${n(w * (0.5 + i * 0.075))} ${n(h * 0.34)}L${n(w * (0.5 + i * 0.15))} 0`,
            [58, 66, 92],
            h * 0.016,
            0.9,
          ),
        )
        .join('') +
      line(`M0 ${n(h * 0.16)}Q${n(w / 2)} ${n(h * 0.3)} ${w} ${n(h * 0.16)}`, [70, 80, 110], h * 0.026, 0.9) +
      line(`M0 ${n(h * 0.28)}Q${n(w / 2)} ${n(h * 0.4)} ${w} ${n(h * 0.28)}`, [58, 66, 92], h * 0.018, 0.9) +
      light(
        lamps
          .map((i) => {
            const [x, y] = [w * (0.5 + i * 0.113), h * (0.235 - i * i * 0.0058)];
            return (
              beam(x, y, w * 0.012, w * (0.5 + i * 0.09), h, w * 0.12, [170, 200, 255], 0.45, 0.1) +
              glow(x, y, w * 0.055, h * 0.14, [190, 215, 255], 1) +
              glow(x, y, w * 0.016, h * 0.04, white, 1)
            );
          })
          .join('') + glow(w / 2, h * 0.8, w * 0.6, h * 0.4, [90, 120, 190], 0.35),
      ) +
      smoke(w, h, [150, 176, 226], glow(w / 2, h * 0.6, w * 0.6, h * 0.5, white, 0.5), { strength: 0.5, size: 0.7 }) +
      wash(0, 0, w, h, [stop(0, [12, 13, 19], 0.4), stop(0.5, [12, 13, 19], 0.42), stop(1, [12, 13, 19], 0.7)])
    );
  },
  bg_player_profile_header: (w, h) => {
    const count = 9,
      wide = w / count;
    const front = (i: number) => {
      const x = i * wide,
        isOpen = i === count - 1;
      return (
        wash(
          x + wide * 0.03,
          h * 0.04,
          wide * 0.94,
          h * 0.84,
          isOpen
            ? [stop(0, [14, 14, 20]), stop(1, [40, 30, 26])]
            : [stop(0, [34, 66, 176]), stop(0.5, [48, 90, 216]), stop(1, [24, 44, 128])],
          [0, 0, 0.3, 1],
          h * 0.01,
        ) +
        (isOpen
          ? light(glow(x + wide * 0.6, h * 0.4, wide * 0.7, h * 0.5, [255, 190, 110], 0.9)) +
            path(
              `M${n(x + wide * 0.03)} ${n(h * 0.04)}L${n(x - wide * 0.5)} ${n(-h * 0.04)}V${n(h * 0.98)}L${n(x + wide * 0.03)} ${n(h * 0.88)}Z`,
              [stop(0, [66, 112, 236]), stop(1, [34, 62, 164])],
              [0, 0, 1, 0],
            )
          : [0, 1, 2, 3]
              .map((j) =>
                line(`M${n(x + wide * 0.28)} ${n(h * (0.36 + j * 0.045))}h${n(wide * 0.44)}`, [24, 27, 38], h * 0.016),
              )
              .join('') +
            `<rect x="${n(x + wide * 0.8)}" y="${n(h * 0.56)}" width="${n(wide * 0.07)}" height="${n(h * 0.09)}" rx="3" fill="#c2c9dc"/>`)
      );
    };
    return (
      outOfFocus(
        w,
        h,
        wash(0, 0, w, h, [
          stop(0, [20, 21, 30]),
          stop(0.87, [26, 28, 40]),
          stop(0.88, [70, 56, 50]),
          stop(1, [30, 26, 30]),
        ]) + Array.from({ length: count }, (_, i) => front(i)).join(''),
        w * 0.004,
      ) +
      light(
        beam(w * 0.94, 0, w * 0.06, w * 0.66, h * 0.95, w * 0.7, [255, 214, 160], 0.6, 0.3) +
          glow(w * 0.96, h * 0.1, w * 0.3, h * 0.6, [255, 206, 150], 0.5),
      ) +
      calm(w, h, 0.35, 0.95, 0.5) +
      titleShade(w, h) +
      vignette(w, h, 0.4)
    );
  },
  bg_team_profile_header: (w, h) => {
    const scene = bowl({
      w,
      h,
      tint: [64, 116, 226],
      rim: 0.26,
      floor: 1.06,
      lamps: [
        [0.2, 0.2],
        [0.8, 0.2],
      ],
      glare: 1.5,
    });
    const blue: Rgb = [34, 112, 232],
      pale: Rgb = [150, 172, 222];
    const cloth = (
      [
        [0.11, 0.32, 0.19, -12, pale],
        [0.27, 0.3, 0.2, 8, blue],
        [0.43, 0.33, 0.18, -8, blue],
        [0.58, 0.3, 0.2, 10, blue],
        [0.74, 0.33, 0.19, -6, pale],
        [0.9, 0.3, 0.2, 9, blue],
        [0.01, 0.5, 0.31, -7, blue],
        [0.19, 0.56, 0.29, 9, blue],
        [0.37, 0.52, 0.3, -9, pale],
        [0.55, 0.57, 0.29, 6, blue],
        [0.72, 0.52, 0.31, -8, blue],
        [0.89, 0.55, 0.3, 7, pale],
      ] as const
    )
      .map(([x, y, size, lean, colour]) => at(w * x, h * y, wavingFlag(h * size, colour), 1, lean))
      .join('');
    return (
      outOfFocus(w, h, scene + cloth, w * 0.0028) +
      light(
        [0.2, 0.8]
          .map((x) => beam(w * x, h * 0.16, w * 0.03, w * (1.1 - x * 1.2), h, w * 0.6, [150, 190, 255], 0.5, 0.1))
          .join('') + glow(w * 0.5, h * 0.3, w * 0.6, h * 0.7, [60, 110, 255], 0.5),
      ) +
      `<rect width="${w}" height="${h}" fill="#0c1640" fill-opacity="0.2"/>` +
      titleShade(w, h) +
      vignette(w, h, 0.25)
    );
  },
};
