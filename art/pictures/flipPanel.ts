/** Where a flip is played: the floor below the court's picture, and the places of the three cards. */
import type { Drawing, Drawings } from '../drawing';
import { asphalt, boards, concrete, type Floor, groundBelow } from '../floors';
import { beam, black, glow, light, line, masked, n, path, soft, stop, wash, white } from '../svg';

const { cos, PI, sin } = Math;

const plain: Floor = {
  surface: boards,
  ground: white,
  keys: [white, white],
  arcs: [white, white],
  line: white,
  beyond: white,
  lamp: white,
};

/** Metres from the eye to the floor. */
const EYE = 5.4;
/** Focal length, as a share of the width. */
const LENGTH = 0.75;
/** The length of a metre at the upper edge, where the floor begins below the picture of the court. */
const METRE = 0.087;

/** Makes light parts transparent, so that the floor colour, which the game draws below, shows through. */
const shade = (w: number, h: number, content: string) =>
  `<filter id="shade" filterUnits="userSpaceOnUse" x="0" y="0" width="${w}" height="${h}" color-interpolation-filters="sRGB">` +
  `<feColorMatrix values="0 0 0 0 0.03 0 0 0 0 0.03 0 0 0 0 0.05 -0.46 -0.48 -0.46 0 1"/></filter><g filter="url(#shade)">${content}</g>`;

/** The painted centre of the floor: a ball as wide as the three cards, worn where most players stand. */
const painted = (w: number, h: number) => {
  const [RADIUS, LINE, AWAY] = [2.15, 0.1, 3.75];
  const at = (x: number, z: number) => {
    const metre = 1 / ((z - AWAY) / (LENGTH * w) + 1 / (METRE * w));
    return `${n(w / 2 + x * metre)} ${n((metre - METRE * w) * EYE)}`;
  };
  const curve = (point: (t: number) => readonly [number, number]) =>
    `M${Array.from({ length: 61 }, (_, i) => at(...point(i / 60))).join('L')}`;
  const round = (r: number) => curve((t) => [r * cos(t * 2 * PI), r * sin(t * 2 * PI)]);
  const inner = RADIUS - LINE * 2;
  const seam = (side: number) =>
    curve((t) => {
      const z = inner * (t * 2 - 1) * 0.66;
      return [side * (0.56 + 0.4 * (z / inner) ** 2) * inner, z];
    });
  const seams = [seam(1), seam(-1), curve((t) => [0, inner * (t * 2 - 1)]), curve((t) => [inner * (t * 2 - 1), 0])];
  return masked(
    path(`${round(RADIUS)}Z${round(inner)}Z`, white, undefined, 'fill-rule="evenodd"') +
      path(`${round(inner)}Z`, white, undefined, 'fill-opacity="0.16"') +
      seams.map((d) => line(d, white, w * 0.012)).join(''),
    wash(0, 0, w, h, [stop(0, white, 0.44), stop(0.5, white, 0.3), stop(1, white, 0.44)]),
  );
};

/** The hall's lamps lie on the floor as long streaks, strongest where it begins. */
const lampsBelow = (w: number, h: number) =>
  [0.1, 0.37, 0.63, 0.9]
    .map((x) => glow(w * x, h * 0.06, w * 0.055, h * 0.32, white, 0.5) + glow(w * x, 0, w * 0.12, h * 0.1, white, 0.4))
    .join('');

/** The ground of a court runs on towards the player, under one beam on the cards. */
const underfoot =
  (surface: Floor['surface']): Drawing =>
  (w, h) =>
    shade(
      w,
      h,
      soft(
        groundBelow(w, h, 0, { ...plain, surface }, (x, y) => {
          const metre = METRE * w + y / EYE;
          return [x / metre, LENGTH * w * (1 / metre - 1 / (METRE * w)) - 0.1];
        }),
        w * 0.002,
      ) +
        wash(0, 0, w, h, [
          stop(0, black, 0.15),
          stop(0.2, black, 0.3),
          stop(0.45, black, 0.1),
          stop(0.7, black, 0.2),
          stop(1, black, 0.7),
        ]) +
        wash(
          0,
          0,
          w,
          h,
          [stop(0, black, 0.45), stop(0.3, black, 0), stop(0.7, black, 0), stop(1, black, 0.45)],
          [0, 0, 1, 0],
        ) +
        painted(w, h) +
        light(
          lampsBelow(w, h) +
            beam(w / 2, 0, w * 0.34, w / 2, h * 0.8, w * 1.1, white, 0.9, 0.5) +
            glow(w / 2, h * 0.55, w * 0.7, h * 0.42, white, 0.9),
        ),
    );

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
      ) + wash(...box(4.5), [stop(0, [4, 4, 8]), stop(0.12, [10, 11, 16]), stop(1, [24, 25, 34])], undefined, round + 4)
    );
  }).join('');

export const pictures: Drawings = {
  // So dark, boards are told apart only if they differ more than by day.
  floor_boards: underfoot((x, z) => boards(x, z) ** 2.4),
  floor_concrete: underfoot(concrete),
  floor_asphalt: underfoot(asphalt),
  card_trays: trays,
};
