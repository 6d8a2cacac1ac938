/** The courts of academies and trainings: the same strip five times, each step up better built and better lit. */
import { bowl, floodlight, vignette } from '../arena';
import { fence, hall } from '../backdrops';
import type { Drawing, Drawings } from '../drawing';
import type { Floor } from '../floors';
import { centre, school, street, summit, yard } from '../grounds';
import { outOfFocus } from '../lens';
import { basketAt, floorFromSide, GROUND, lampsOn, ledBoards, mirroredBelow, spotlights } from '../sideline';
import { spectators } from '../spectators';
import { black, glow, light, mix, rays, type Rgb, stop, wash, white } from '../svg';
import { longShadows, type Trainee, trainees } from '../trainees';
import { bench, evening, festoon, kerb } from '../yard';

interface Site {
  floor: Floor;
  /** How much of what stands around it the floor gives back. */
  gloss: number;
  behind: (w: number, h: number) => string;
  /** Between the wall and the court. */
  people: readonly Trainee[];
  /** The sun stands low behind the court. */
  isSunny?: true;
}

/** Shares of the court's width where none of those on it ever stands before the wall. */
const GAPS = [0.178, 0.305, 0.682, 0.81] as const;
const between = (people: readonly Omit<Trainee, 'x'>[]): Trainee[] =>
  people.map((one, i) => ({ ...one, x: GAPS[i % GAPS.length] }));

/** Wooden boards before the first row. */
const rail = (w: number, y: number, tall: number, wood: Rgb) =>
  wash(0, y, w, tall, [
    stop(0, mix(wood, white, 0.3)),
    stop(0.12, wood),
    stop(0.5, mix(wood, black, 0.2)),
    stop(0.54, mix(wood, black, 0.6)),
    stop(0.6, mix(wood, black, 0.1)),
    stop(1, mix(wood, black, 0.5)),
  ]);

/** Where it stands for those who see the left and the right half. */
const SUNS = [0.2, 0.8];

const fans = [
  [30, 104, 196],
  [222, 96, 20],
] as const;

const sites: readonly Site[] = [
  {
    floor: yard,
    gloss: 0.16,
    isSunny: true,
    people: between([
      { who: 'ines', does: 'shoots', turn: -50, colour: 'white' },
      { who: 'baptiste', does: 'dribbles', turn: 30, colour: 'orange' },
      { who: 'ren', does: 'guards', turn: -20, colour: 'blue' },
      { who: 'bell', does: 'claps', turn: 10, colour: 'orange' },
    ]),
    behind: (w, h) =>
      outOfFocus(w, h, evening(w, h, [30, 60, 156], [250, 116, 84], [255, 206, 108]), h * 0.006) +
      light(
        SUNS.map(
          (x) =>
            rays(w * x, h * 0.66, w * 0.2, [255, 190, 90], 0.5, 18) +
            glow(w * x, h * 0.66, w * 0.15, h * 0.55, [255, 166, 70], 0.8) +
            glow(w * x, h * 0.66, h * 0.3, h * 0.3, [255, 240, 200], 1),
        ).join(''),
      ) +
      fence(w, h) +
      kerb(w, h, [150, 92, 74]) +
      [0.212, 0.826].map((x) => bench(w * x, h * 1.03, h * 0.18)).join('') +
      festoon(w, h, [-0.03, 0.16, 0.35, 0.54, 0.73, 0.92, 1.11], [255, 196, 110]),
  },
  {
    floor: street,
    people: between([
      { who: 'tavi', does: 'waits', turn: 15, colour: 'orange' },
      { who: 'bell', does: 'spins', turn: -20, colour: 'white' },
      { who: 'adou', does: 'dribbles', turn: 35, colour: 'blue' },
      { who: 'lind', does: 'shoots', turn: 50, colour: 'orange' },
    ]),
    gloss: 0.24,
    behind: (w, h) =>
      outOfFocus(w, h, evening(w, h, [18, 34, 96], [46, 98, 178], [122, 206, 222]), h * 0.006) +
      fence(w, h) +
      spectators(w, h, { sides: fans, foot: h * 0.96, size: h * 0.34, rows: 1 }) +
      kerb(w, h, [20, 76, 130]) +
      [0.08, 0.3, 0.5, 0.7, 0.92]
        .map((x) => floodlight(w * x, h * 0.34, h * 0.11, [214, 232, 255], [w * x, h]))
        .join(''),
  },
  {
    floor: school,
    people: between([
      { who: 'ren', does: 'shoots', turn: -50, colour: 'blue' },
      { who: 'okoro', does: 'dribbles', turn: 35, colour: 'orange' },
      { who: 'dore', does: 'guards', turn: -20, colour: 'white' },
      { who: 'sora', does: 'claps', turn: -10, colour: 'blue' },
    ]),
    gloss: 0.45,
    behind: (w, h) =>
      hall(w, h, [170, 104, 58], [255, 214, 140], [130, 170, 220], 11) +
      spectators(w, h, { sides: fans, foot: h * 0.95, size: h * 0.27, rows: 2 }) +
      rail(w, h * 0.91, h * 0.09, [190, 116, 60]),
  },
  {
    floor: centre,
    people: between([
      { who: 'reya', does: 'waits', turn: 15, colour: 'orange' },
      { who: 'holm', does: 'dribbles', turn: 30, colour: 'blue' },
      { who: 'ines', does: 'spins', turn: 20, colour: 'white' },
      { who: 'baptiste', does: 'shoots', turn: 50, colour: 'orange' },
    ]),
    gloss: 0.6,
    behind: (w, h) =>
      hall(w, h, [52, 92, 150], [190, 226, 255], [70, 150, 226], 9) +
      spectators(w, h, { sides: fans, foot: h * 0.95, size: h * 0.28, rows: 2 }) +
      ledBoards(w, h * 0.903, h * 0.097, [
        [30, 130, 240],
        [30, 130, 240],
      ]),
  },
  {
    floor: summit,
    people: between([
      { who: 'lind', does: 'shoots', turn: -50, colour: 'white' },
      { who: 'adou', does: 'guards', turn: -20, colour: 'blue' },
      { who: 'bell', does: 'dribbles', turn: 35, colour: 'orange' },
      { who: 'tavi', does: 'claps', turn: -10, colour: 'white' },
    ]),
    gloss: 0.75,
    behind: (w, h) => {
      const sides = [
        [250, 170, 20],
        [236, 104, 10],
      ] as const;
      return (
        bowl({ w, h: h * 1.1, tint: [236, 170, 70], rim: 0.3, floor: 0.78, lamps: [], glare: 1.2, crowdBlur: 1.2 }) +
        spectators(w, h, { sides, foot: h * 0.94, size: h * 0.3 }) +
        ledBoards(w, h * 0.903, h * 0.097, sides) +
        light(glow(w / 2, h * 0.72, w * 0.7, h * 0.5, [255, 160, 40], 0.5)) +
        spotlights(w, h, [255, 222, 150])
      );
    },
  },
];

const training =
  ({ floor, gloss, behind, people, isSunny }: Site): Drawing =>
  (w, h) => {
    const wall = behind(w, h * GROUND);
    const { lamp } = floor;
    const ground = { foot: h * 0.532, tall: h * 0.222, lamp };
    const basket = { paint: [240, 92, 16], pad: [34, 44, 92], shine: gloss * 0.6, hasClock: gloss > 0.4 } as const;
    return (
      wall +
      floorFromSide(w, h, floor, GROUND) +
      mirroredBelow(w, h, h * GROUND, wall, gloss) +
      light(
        [0.14, 0.38, 0.62, 0.86].map((x) => glow(w * x, h * 0.64, w * 0.07, h * 0.12, lamp, gloss * 0.7)).join('') +
          [0.12, 0.5, 0.88].map((x) => glow(w * x, h * 0.74, w * 0.2, h * 0.26, lamp, 0.32)).join(''),
      ) +
      wash(0, 0, w, h * 0.3, [stop(0, [10, 11, 20], 0.6), stop(1, [10, 11, 20], 0)]) +
      vignette(w, h, 0.16) +
      (isSunny ? longShadows(w, h, people, ground, (x) => w * SUNS[x < w / 2 ? 0 : 1]) : '') +
      (isSunny ? light(SUNS.map((x) => glow(w * x, h * 0.52, w * 0.13, h * 0.3, [255, 170, 70], 0.75)).join('')) : '') +
      trainees(w, people, ground) +
      basketAt(w, h, -1, basket) +
      basketAt(w, h, 1, basket)
    );
  };

/** The court as it first shows itself. */
const preview =
  (site: Site, glare: number): Drawing =>
  (w, h) =>
    training(site)(w, h) + lampsOn(w, h, site.floor.lamp, glare);

export const pictures: Drawings = {
  ...Object.fromEntries(
    sites.slice(1).map((site, i) => [`bg_training_court_${i + 2}_preview`, preview(site, i * 0.09)]),
  ),
  ...Object.fromEntries(sites.map((site, i) => [`bg_training_court_${i + 1}`, training(site)])),
};
