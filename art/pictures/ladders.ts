/** What the season's ladders lead up to: the bowl at night, seen from its floor, all lights on the prize above it. */
import { goldLight, night } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { outOfFocus } from '../brushes/lens';
import { backlit, statue } from '../people/player';
import { type Stance, stances } from '../people/stances';
import { gold, lit, matt } from '../solid/materials';
import type { Vec } from '../solid/shapes';
import { photo, place } from '../solid/studio';
import {
  at,
  beam,
  css,
  dice,
  glow,
  light,
  line,
  mix,
  n,
  rays,
  type Rgb,
  sparks,
  stop,
  wash,
  white,
} from '../brushes/svg';
import { stands } from '../courts/stands';
import { trophies } from '../things/trophies';
import { ridge } from '../courts/woods';

/**
 * Both shares count down from the top edge, so a larger value lies lower. With h = 1000, the first
 * night has its rim at 765 and its goal at 220, the second at 840 and 420. The sky's gradient uses
 * rim as a stop between 0.4 and 1, and its stops must rise, so keep rim inside that range.
 */
interface Night {
  sky: Rgb;
  lamp: Rgb;
  /** Height of the stands' upper edge, as a share of the picture: texts and a bar may lie over its foot. */
  rim: number;
  /** Height of what all lights point at. */
  goal: number;
  /** The colours of the fireworks, in turn. */
  festive: readonly Rgb[];
}

/**
 * Nearly black on purpose: fans and trophy show as dark shapes, and the light from behind draws
 * their edges. Both share this material.
 */
const shadow = matt(26, 22, 24);

/** The stands rise at both sides, full of lights that are held up. */
const lightsInTheStands = (w: number, h: number, lamp: Rgb, top: number) => {
  const [rim, foot, bow] = [h * top, h * 1.02, h * 0.1];
  // The rolls are used up in a fixed order, four per light: place, height, nearness, tone. One
  // more draw in the loop would move every light after it.
  const roll = dice(9);
  let lights = '';
  for (let i = 0; i < 360; i++) {
    const [x, up, near] = [roll(), 0.04 + 0.88 * roll(), roll()];
    const u = 2 * x - 1;
    // Foot and rim both bend with u², zero in the middle and one at the sides. With h = 1000 and
    // top = 0.765, a light at up = 0.92 lies at about 785 in the middle but at 728 at the sides,
    // so the rows climb outwards.
    const y = foot + bow * 0.35 * u * u - up * (foot - rim + bow * u * u);
    // The cube keeps most lights small: near = 0.5 gives 0.0015 of the width, near = 1 gives
    // 0.0034. The last factor shrinks those higher up, which are further away.
    const r = w * (0.0012 + 0.0022 * near ** 3) * (1.3 - 0.6 * up);
    const tone = mix(lamp, white, 0.6 * roll());
    lights +=
      glow(x * w, y, r * 6, r * 6, tone, 0.5) +
      `<circle cx="${n(x * w)}" cy="${n(y)}" r="${n(r)}" fill="${css(tone)}"/>`;
  }
  const people = stands(w, { top: rim, foot, bow, tint: lamp, glare: 0.3 });
  // Only the crowd is blurred; the lights are added afterwards and stay crisp.
  return outOfFocus(w, h, people, h * 0.0016) + light(lights);
};

/** Who stands right before the viewer, arms in the air. */
const FANS: readonly Stance[] = (
  [
    [
      [-0.3, 1.06, 0.1],
      [0.16, 0.16, 0.3],
      [-0.46, 0.74, 0.06],
      [0.44, 0.16, 0.08],
    ],
    [
      [-0.42, 1.04, 0.08],
      [0.4, 1.08, 0.06],
      [-0.5, 0.74, 0.04],
      [0.5, 0.74, 0.04],
    ],
    [
      [-0.12, 0.1, 0.3],
      [0.24, 1.12, 0.1],
      [-0.4, 0.14, 0.08],
      [0.46, 0.78, 0.04],
    ],
  ] satisfies Vec[][]
).map(([left, right, leftElbow, rightElbow]) => ({
  ...stances.standing,
  hands: [left, right],
  elbows: [leftElbow, rightElbow],
  curl: 1.2,
}));

const fans = (w: number, h: number, lamp: Rgb) => {
  const size = Math.round(h * 0.24);
  const roll = dice(3);
  // Each stance is photographed once and reused along the row. The turns are 168, 180 and 192
  // degrees, so the three differ slightly in direction too.
  const seen = FANS.map((stance, i) =>
    photo(
      backlit(place(statue(stance, shadow), { turn: [0, 180 + 12 * (i - 1), 0] }), matt(...lamp), {
        front: 0.4,
        warm: 1,
        cool: 0.5,
      }),
      { width: size, height: size, span: 1.5, look: [0, 0.55], distance: 14 },
    ),
  );
  // Nine places run from just outside the left edge to just outside the right one. Stepping by two
  // through three photos gives 0, 2, 1, 0, 2, 1 and so on, so neighbours always differ. Tops start
  // at 0.83 h or lower, and with a size of 0.24 h the cut lower ends fall below the picture.
  const row = Array.from({ length: 9 }, (_, i) =>
    at((i / 8) * w * 1.04 - w * 0.02 - size / 2, h * (0.83 + 0.03 * roll()), seen[(i * 2) % 3]),
  );
  return outOfFocus(w, h, row.join(''), h * 0.002);
};

/** From the rim of the stands up to the trophy. */
const searchlight = (w: number, foot: number, lamp: Rgb, side: 1 | -1) =>
  `<g transform="translate(${n(w / 2)} ${n(foot)}) scale(${side} -1)">${beam(w * 0.44, 0, w * 0.02, w * 0.02, foot * 0.9, w * 0.3, lamp, 0.5, 0.3)}</g>`;

const trophyAgainstTheLight: Drawing = (w, h) => {
  // The centre of the glows, in shares of the whole picture, although the photo itself begins at
  // 0.1 h. They are painted after it and so shine over the trophy.
  const [x, y] = [w * 0.5, h * 0.25];
  return (
    photo(
      place(
        backlit(trophies.mvp(shadow, lit(gold, [0.5, 0.24, 0.03])), matt(...goldLight), {
          front: 0.5,
          warm: 2,
          cool: 1.4,
        }),
        { turn: [-8, 0, 0] },
      ),
      { width: w, height: h * 0.9 },
      0,
      h * 0.1,
    ) +
    glow(x, y, h * 0.2, h * 0.2, goldLight, 0.55) +
    glow(x, y, h * 0.06, h * 0.06, white, 0.5)
  );
};

/** Beside the trophy, and above the text that may stand below it. */
const FIREWORKS = [
  [0.09, 0.2, 0.17],
  [0.95, 0.07, 0.13],
  [0.88, 0.3, 0.16],
  [0.06, 0.42, 0.1],
  [0.94, 0.53, 0.09],
  [0.5, 0.05, 0.1],
] as const;

/** Sparks on their way down, brightest at their ends. */
const firework = (x: number, y: number, size: number, colour: Rgb, seed: number) => {
  const roll = dice(seed);
  const trails = Array.from({ length: 54 }, (_, i) => {
    // Each trail has its own sector of the circle and strays over at most 0.7 of it, so no two
    // cross at the start. The exponent favours long trails: a roll of 0.5 gives 0.83 of the size,
    // not 0.75.
    const [angle, far] = [((i + 0.7 * roll()) / 54) * 2 * Math.PI, size * (0.5 + 0.5 * roll() ** 0.6)];
    const along = (t: number) =>
      [x + Math.cos(angle) * far * t, y + Math.sin(angle) * far * t + size * 0.16 * t * t] as const;
    // A straight stroke between two points of the curved path. Three of them, meeting at 0.55 and
    // 0.8, are enough to suggest the fall, and nothing is drawn before 0.3.
    const piece = (from: number, to: number, alpha: number) =>
      line(`M${along(from).map(n).join(' ')}L${along(to).map(n).join(' ')}`, colour, size * 0.016, alpha);
    const [endX, endY] = along(1);
    return (
      piece(0.3, 0.55, 0.2) +
      piece(0.55, 0.8, 0.45) +
      piece(0.8, 1, 0.85) +
      glow(endX, endY, size * 0.07, size * 0.07, mix(colour, white, 0.4), 1)
    );
  });
  return (
    glow(x, y, size * 1.3, size * 1.3, colour, 0.4) +
    glow(x, y, size * 0.3, size * 0.3, mix(colour, white, 0.5), 0.7) +
    trails.join('')
  );
};

/**
 * The order of the terms is the order of painting, from far to near: sky, lights, woods, stands,
 * fans, and sparks over all. Festive needs at least one colour; with two, the six fireworks
 * alternate.
 */
const hallFromBelow =
  ({ sky, lamp, rim, goal, festive }: Night): Drawing =>
  (w, h) =>
    wash(0, 0, w, h, [
      stop(0, mix(night, sky, 0.55)),
      stop(0.4, mix(night, sky, 0.9)),
      stop(rim, mix(sky, lamp, 0.42)),
      stop(1, night),
    ]) +
    light(
      glow(w / 2, h * rim, w * 0.9, h * 0.26, lamp, 0.5) +
        searchlight(w, h * (rim - 0.04), lamp, 1) +
        searchlight(w, h * (rim - 0.04), lamp, -1) +
        rays(w / 2, h * goal, w * 0.7, lamp, 0.3, 26) +
        glow(w / 2, h * goal, w * 0.5, h * 0.26, lamp, 0.7) +
        FIREWORKS.map(([x, y, size], i) => firework(w * x, h * y, w * size, festive[i % festive.length], i)).join(''),
    ) +
    ridge(w, {
      y: h * (rim - 0.05),
      lift: h * 0.03,
      grow: h * 0.022,
      wood: [24, 25, 38],
      mist: mix(night, sky, 0.9),
      seed: 4,
      foot: h * (rim + 0.02),
    }) +
    lightsInTheStands(w, h, lamp, rim) +
    fans(w, h, lamp) +
    light(sparks(0, h * 0.06, w, h * 0.36, 46, [255, 210, 120], h * 0.0022));

export const pictures: Drawings = {
  bg_mvp_modal: hallFromBelow({
    sky: [62, 34, 150],
    lamp: [255, 160, 56],
    rim: 0.765,
    goal: 0.22,
    festive: [
      [255, 84, 170],
      [80, 214, 255],
      [255, 196, 70],
      [120, 255, 170],
    ],
  }),
  mvp_trophy_outline: trophyAgainstTheLight,
  bg_lucky_modal: hallFromBelow({
    sky: [12, 76, 46],
    lamp: [110, 236, 130],
    rim: 0.84,
    goal: 0.42,
    festive: [
      [150, 255, 140],
      [255, 214, 90],
    ],
  }),
};
