/** The courts of academies and trainings: the same strip five times, each step up better built and better lit. */
import { bowl, floodlight, vignette } from '../courts/arena';
import { fence, hall } from '../backdrops';
import type { Drawing, Drawings } from '../drawing';
import { type TrainingGround, trainingGrounds } from '../courts/grounds';
import { outOfFocus } from '../brushes/lens';
import { floorFromSide, GROUND, lampsOn, ledBoards, mirroredBelow, spotlights } from '../courts/sideline';
import { spectators } from '../crowds/spectators';
import { at, black, css, glow, light, mix, n, rays, type Rgb, stop, wash, white } from '../brushes/svg';
import { coach, dribbler, dunk, inside, outside, swing } from '../crowds/trainees';
import { bench, evening, festoon, kerb } from '../courts/yard';

/**
 * One step of the strip: the court, and the scenery behind it. The two flags are left out where
 * they do not hold, since their type admits no false.
 */
interface Site {
  ground: TrainingGround;
  /** How much of what stands around it the floor gives back. */
  gloss: number;
  /**
   * Gets the height of the wall, not of the picture: training passes h * GROUND. So a y of h in
   * here is the line where the floor begins.
   */
  behind: (w: number, h: number) => string;
  /**
   * Read by preview alone, to choose between outdoor and indoor trainees. It changes nothing about
   * the wall, which is up to behind.
   */
  isOutside?: true;
  /** The sun stands low behind the court. */
  isSunny?: true;
}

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

/** Where the sun stands for those who see the left and the right half. */
const SUNS = [0.2, 0.8];

/** How wide a picture of somebody at a basket is for its height. */
const AT_BASKET = 0.481;

/**
 * Shared by the crowds of street, school and centre; the summit brings its own pair. As const
 * keeps two colours of three numbers instead of loose arrays.
 */
const fans = [
  [30, 104, 196],
  [222, 96, 20],
] as const;

/** Who watches must not be looked at. */
const blurred = (w: number, h: number, crowd: Parameters<typeof spectators>[2]) =>
  outOfFocus(w, h, spectators(w, h, crowd), h * 0.012);

/**
 * The order is part of the pictures' names: the first site becomes bg_training_court_1, the last
 * bg_training_court_5. Moving an entry renames its pictures and changes the glare of its preview.
 */
const sites: readonly Site[] = [
  {
    ground: trainingGrounds.yard,
    gloss: 0.16,
    isOutside: true,
    isSunny: true,
    // Only the sky is blurred; the fence is drawn after the suns and so stands sharp before them.
    // Their x comes from SUNS, which training uses again for the shine on the floor, so both stay
    // in one line.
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
    ground: trainingGrounds.street,
    gloss: 0.24,
    isOutside: true,
    // What comes later stands nearer: the crowd is before the fence, the kerb before the crowd.
    behind: (w, h) =>
      outOfFocus(w, h, evening(w, h, [18, 34, 96], [46, 98, 178], [122, 206, 222]), h * 0.006) +
      fence(w, h) +
      blurred(w, h, { sides: fans, foot: h * 0.96, size: h * 0.34, rows: 1 }) +
      kerb(w, h, [20, 76, 130]) +
      [0.08, 0.3, 0.5, 0.7, 0.92]
        .map((x) => floodlight(w * x, h * 0.34, h * 0.11, [214, 232, 255], [w * x, h]))
        .join(''),
  },
  {
    ground: trainingGrounds.school,
    gloss: 0.45,
    // The rail starts at 0.91 and is 0.09 tall, so it ends just at the floor. It is drawn after
    // the crowd, whose foot at 0.95 lies behind it.
    behind: (w, h) =>
      hall(w, h, [170, 104, 58], [255, 214, 140], [130, 170, 220], 11) +
      blurred(w, h, { sides: fans, foot: h * 0.95, size: h * 0.27, rows: 2 }) +
      rail(w, h * 0.91, h * 0.09, [190, 116, 60]),
  },
  {
    ground: trainingGrounds.centre,
    gloss: 0.6,
    // As with the rail of the school, 0.903 and 0.097 add up to 1: if one is changed, the other
    // must follow, or a gap opens above the floor.
    behind: (w, h) =>
      hall(w, h, [52, 92, 150], [190, 226, 255], [70, 150, 226], 9) +
      blurred(w, h, { sides: fans, foot: h * 0.95, size: h * 0.28, rows: 2 }) +
      ledBoards(w, h * 0.903, h * 0.097, [
        [30, 130, 240],
        [30, 130, 240],
      ]),
  },
  {
    ground: trainingGrounds.summit,
    gloss: 0.75,
    behind: (w, h) => {
      // Kept in a constant because the crowd and the boards must wear the same colours.
      const sides = [
        [250, 170, 20],
        [236, 104, 10],
      ] as const;
      return (
        bowl({ w, h: h * 1.1, tint: [236, 170, 70], rim: 0.3, floor: 0.78, lamps: [], glare: 1.2, crowdBlur: 1.2 }) +
        blurred(w, h, { sides, foot: h * 0.94, size: h * 0.3 }) +
        ledBoards(w, h * 0.903, h * 0.097, sides) +
        light(glow(w / 2, h * 0.72, w * 0.7, h * 0.5, [255, 160, 40], 0.5)) +
        spotlights(w, h, [255, 222, 150])
      );
    },
  },
];

/**
 * Turns a site into a drawing of the whole court. Gloss acts twice: on the mirrored wall and,
 * times 0.7, on the four small lamp glows, which get 0.112 in the yard and 0.525 at the summit.
 */
const training =
  ({ ground: { court, dusk }, gloss, behind, isSunny }: Site): Drawing =>
  (w, h) => {
    // Drawn once and used twice, upright and as its own reflection, so the two cannot differ.
    const wall = behind(w, h * GROUND);
    const { lamp } = court;
    // The order matters: the reflection needs the floor beneath it, and the light falls on both.
    // The dark washes come last, so that they dim everything at the upper and lower edge, lamps
    // included.
    return (
      wall +
      floorFromSide(w, h, court, GROUND) +
      mirroredBelow(w, h, h * GROUND, wall, gloss) +
      light(
        [0.14, 0.38, 0.62, 0.86].map((x) => glow(w * x, h * 0.64, w * 0.07, h * 0.12, lamp, gloss * 0.7)).join('') +
          [0.12, 0.5, 0.88].map((x) => glow(w * x, h * 0.74, w * 0.2, h * 0.26, lamp, 0.32)).join('') +
          (isSunny
            ? SUNS.map((x) => glow(w * x, h * 0.52, w * 0.13, h * 0.3, mix(court.ground, lamp, 0.3), 0.6)).join('')
            : ''),
      ) +
      wash(0, 0, w, h * 0.3, [stop(0, [10, 11, 20], 0.6), stop(1, [10, 11, 20], 0)]) +
      vignette(w, h, 0.16) +
      wash(0, h * 0.9, w, h * 0.1, [stop(0, dusk, 0), stop(0.5, dusk, 0.3), stop(1, dusk, 0.94)])
    );
  };

/** The court as it first shows itself. */
const preview =
  (site: Site, glare: number): Drawing =>
  (w, h) => {
    // From 0.19 of the height down to 0.97. With h = 1000 a figure is 780 tall and about 375 wide;
    // one touches the left edge, the other the right, and they would overlap in a picture narrower
    // than 750.
    const tall = h * 0.78;
    const wide = tall * AT_BASKET;
    const ground = site.isOutside ? outside : inside;
    return (
      training(site)(w, h) +
      at(0, h * 0.19, dunk(ground)(wide, tall)) +
      at(w - wide, h * 0.19, swing(ground)(wide, tall)) +
      lampsOn(w, h, site.ground.court.lamp, glare)
    );
  };

/** A ring of light on the floor, in which somebody's card stands. */
const spot =
  (lamp: Rgb): Drawing =>
  (w, h) => {
    // The stroke lies half outside the ellipse: at 0.12 it reaches 0.36 + 0.06 = 0.42 of the
    // height from the middle, which still fits into the picture's half.
    const ring = (wide: number, alpha: number) =>
      `<ellipse cx="${n(w / 2)}" cy="${n(h / 2)}" rx="${n(w * 0.4)}" ry="${n(h * 0.36)}" fill="none" stroke="${css(mix(lamp, white, 0.35))}" stroke-width="${n(h * wide)}" stroke-opacity="${alpha}"/>`;
    // A broad faint ring under a thin bright one makes the edge shine. The black glow comes last
    // and is smaller than the ring, so it darkens the inside and leaves the ring alone.
    return (
      glow(w / 2, h / 2, w * 0.5, h * 0.5, lamp, 0.9) +
      ring(0.12, 0.25) +
      ring(0.045, 0.95) +
      glow(w / 2, h * 0.5, w * 0.33, h * 0.24, black, 0.75)
    );
  };

/**
 * The first site has no preview, so there i = 0 means court 2, hence i + 2. The glare grows with
 * the steps: 0, 0.09, 0.18 and 0.27 for courts 2 to 5.
 */
export const pictures: Drawings = {
  ...Object.fromEntries(
    sites.slice(1).map((site, i) => [`bg_training_court_${i + 2}_preview`, preview(site, i * 0.09)]),
  ),
  ...Object.fromEntries(sites.map((site, i) => [`bg_training_court_${i + 1}`, training(site)])),
  court_spot: spot([150, 196, 255]),
  court_spot_own: spot([255, 140, 20]),
  court_dunk: dunk(outside),
  court_swing: swing(outside),
  court_coach: coach(outside),
  court_dribbler: dribbler(outside),
  hall_dunk: dunk(inside),
  hall_swing: swing(inside),
  hall_coach: coach(inside),
  hall_dribbler: dribbler(inside),
};
