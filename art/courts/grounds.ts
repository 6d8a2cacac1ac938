/** The floors that players know, from the yard where they begin to the arena. */
import { away, home } from './arena';
import { acrylic, boards, concrete, type Floor } from './floors';
import { mix, type Rgb } from '../brushes/svg';

const floor =
  (surface: Floor['surface']) =>
  (ground: Rgb, key: Rgb, arc: Rgb, beyond: Rgb, lamp: Rgb): Floor => ({
    surface,
    ground,
    keys: [key, key],
    arcs: [arc, arc],
    line: [255, 250, 240],
    beyond,
    lamp,
  });
const boarded = floor(boards);

export const gym = (ground: Rgb, paint: Rgb, beyond: Rgb, lamp: Rgb) => boarded(ground, paint, paint, beyond, lamp);

/** Less than no red in the blue: the warm ground shines through it. */
export const yard = floor(concrete)([230, 142, 82], [255, 98, 14], [-66, 72, 250], [206, 98, 56], [255, 206, 140]);
export const street = floor(acrylic)([20, 150, 166], [250, 108, 40], [16, 96, 178], [14, 58, 104], [226, 240, 255]);
export const school = boarded([208, 142, 80], [206, 62, 22], [190, 110, 56], [112, 44, 22], [255, 222, 170]);

const centre = boarded([176, 192, 214], [10, 84, 190], [50, 128, 206], [14, 38, 88], [206, 230, 255]);
const summit = boarded([232, 164, 84], [92, 34, 150], [250, 160, 30], [62, 30, 96], [255, 226, 160]);

export interface TrainingGround {
  court: Floor;
  /** Between the court and the player, where cards are played: hardly any paint. */
  foreground: Floor;
  /** Where the court's lamps end. */
  dusk: Rgb;
}

const training = (
  court: Floor,
  surface: Floor['surface'],
  ground: Rgb,
  paint: Rgb,
  lamp: Rgb,
  dusk: Rgb,
): TrainingGround => ({
  court,
  foreground: floor(surface)(ground, paint, mix(ground, paint, 0.4), mix(ground, dusk, 0.45), lamp),
  dusk,
});

export const trainingGrounds = {
  yard: training(yard, boards, [222, 116, 66], [22, 54, 172], [255, 206, 140], [20, 24, 74]),
  street: training(street, acrylic, [20, 116, 140], [14, 86, 130], [200, 236, 255], [6, 32, 58]),
  school: training(school, boards, [190, 118, 62], [150, 70, 34], [255, 222, 170], [48, 22, 14]),
  centre: training(centre, boards, [74, 124, 186], [30, 80, 160], [206, 230, 255], [10, 26, 66]),
  summit: training(summit, boards, [206, 132, 62], [120, 46, 130], [255, 226, 160], [44, 18, 66]),
};

/** Of a match: each half in the colour of its team. */
export const arenaFloor = (left = home, right = away, isSpecial = false): Floor => {
  const paints = [mix(left, [0, 20, 60], 0.18), mix(right, [60, 0, 10], 0.18)] as const;
  return {
    surface: boards,
    ground: isSpecial ? [150, 104, 58] : [196, 132, 74],
    keys: paints,
    arcs: paints,
    line: isSpecial ? [255, 206, 104] : [248, 244, 236],
    beyond: isSpecial ? [8, 44, 31] : [25, 27, 40],
    lamp: [255, 236, 206],
  };
};
