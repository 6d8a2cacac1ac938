/** Where a flip is played: the floor below the court's picture, and the places of the three cards. */
import { away, home } from '../courts/arena';
import type { Drawing, Drawings } from '../drawing';
import { type Floor, groundBelow } from '../courts/floors';
import { arenaFloor, type TrainingGround, trainingGrounds } from '../courts/grounds';
import { duskAround } from '../courts/sideline';
import { beam, black, clipped, glow, light, line, mix, n, type Rgb, stop, wash, white } from '../brushes/svg';

/** The length of a metre at the upper and at the lower edge, as a share of the width. */
const [FAR, NEAR] = [0.075, 0.16];
/** Where the free-throw line runs: between the cards and the button. */
const LINE = { metre: 0.1375, x: 8.2 };
const LENGTH = 2.1;

/**
 * The court runs on towards the player, who looks along it: cards lie on the paint under the basket, the circle frames the
 * button. `gloss` tells how clearly the floor gives back the lamps.
 */
const underfoot =
  (court: Floor, gloss: number): Drawing =>
  (w, h) => {
    const { lamp, beyond } = court;
    return (
      groundBelow(w, h, 0, court, (x, y) => {
        const metre = FAR + ((NEAR - FAR) * y) / h;
        return [LINE.x + LENGTH * (1 / metre - 1 / LINE.metre), 7.5 + x / (metre * w)];
      }) +
      wash(0, 0, w, h, [
        stop(0, mix(beyond, black, 0.55), 0.3),
        stop(0.2, black, 0),
        stop(0.85, black, 0),
        stop(1, mix(beyond, black, 0.7), 0.4),
      ]) +
      wash(
        0,
        0,
        w,
        h,
        [stop(0, black, 0.3), stop(0.24, black, 0), stop(0.76, black, 0), stop(1, black, 0.3)],
        [0, 0, 1, 0],
      ) +
      light(
        [0.08, 0.36, 0.64, 0.92].map((x) => glow(w * x, 0, w * 0.075, h * 0.36, lamp, gloss)).join('') +
          beam(w / 2, 0, w * 0.5, w / 2, h, w * 1.2, lamp, 0.3, 0.5) +
          glow(w / 2, h * 0.82, w * 0.5, h * 0.24, lamp, 0.42),
      )
    );
  };

/** The court's end in the dusk: one lamp hangs above what is played with, on boards with hardly any paint. */
const inTheDusk = ({ foreground, dusk }: TrainingGround): Drawing => {
  const paint = mix(foreground.ground, black, 0.16);
  const shine = mix(foreground.ground, foreground.lamp, 0.35);
  const bare = underfoot({ ...foreground, keys: [paint, paint], line: shine, lamp: shine }, 0);
  return (w, h) =>
    bare(w, h) +
    duskAround(w, h, 0, [stop(0, mix(foreground.ground, black, 0.84), 0.94)], [[0.5, 0.62, 1.25, 1.15]]) +
    wash(0, 0, w, h, [stop(0, dusk, 0.94), stop(0.3, dusk, 0.3), stop(0.6, dusk, 0), stop(1, dusk, 0.2)]);
};

/** Each half in the colour of its team. */
const shared = (isSpecial: boolean): Drawing => {
  const half = (side: Rgb) =>
    underfoot(
      {
        ...arenaFloor(side, side, isSpecial),
        beyond: mix(side, [12, 12, 28], 0.4),
        lamp: mix(side, [255, 236, 206], 0.45),
      },
      0.5,
    );
  return (w, h) =>
    half(home)(w, h) +
    clipped(half(away)(w, h), `<rect x="${n(w / 2)}" width="${n(w / 2)}" height="${h}"/>`) +
    line(`M${n(w / 2)} 0V${h}`, white, w * 0.008, 0.5);
};

/** As the cards lie in their document. */
const PLACES = [218, 542, 866].map((x) => x / 1080);
const [WIDE, TALL] = [310 / 1080, 414 / 460];

/** Trays let into the floor: their far edge throws a shadow, the near one catches the light. */
const trays: Drawing = (w, h) =>
  PLACES.map((x) => {
    const box = (more: number) =>
      [w * (x - WIDE / 2) - more, h * (0.5 - TALL / 2) - more * 2, w * WIDE + more * 2, h * TALL + more * 4] as const;
    const round = w * 0.03;
    return (
      wash(
        ...box(6.5),
        [stop(0, black, 0.7), stop(0.5, [120, 126, 150], 0.25), stop(1, [214, 220, 236], 0.75)],
        undefined,
        round + 6,
      ) + wash(...box(4.5), [stop(0, [3, 5, 14]), stop(0.12, [8, 14, 40]), stop(1, [20, 34, 84])], undefined, round + 4)
    );
  }).join('');

export const pictures: Drawings = {
  ...Object.fromEntries(Object.entries(trainingGrounds).map(([name, ground]) => [`floor_${name}`, inTheDusk(ground)])),
  floor_match: shared(false),
  special_season_floor_match: shared(true),
  card_trays: trays,
};
