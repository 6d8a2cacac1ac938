/** The floors that players know: the yard where they begin, the street court, and every gym. */
import { asphalt, boards, concrete, type Floor } from './floors';
import type { Rgb } from './svg';

export const yard: Floor = {
  surface: concrete,
  ground: [176, 160, 142],
  keys: [
    [214, 96, 34],
    [214, 96, 34],
  ],
  arcs: [
    [150, 120, 104],
    [150, 120, 104],
  ],
  line: [250, 244, 230],
  beyond: [74, 88, 50],
  lamp: [255, 214, 160],
  worn: 0.55,
  grass: true,
  puddles: {
    at: [
      [-4.7, 2.9, 1.5],
      [4.3, 12.1, 1.7],
    ],
    sky: [
      [255, 186, 128],
      [58, 66, 112],
    ],
  },
};
export const street: Floor = {
  surface: asphalt,
  ground: [40, 150, 152],
  keys: [
    [20, 84, 168],
    [20, 84, 168],
  ],
  arcs: [
    [24, 112, 156],
    [24, 112, 156],
  ],
  line: [244, 248, 246],
  beyond: [44, 84, 70],
  lamp: [236, 246, 255],
  worn: 0.14,
  grass: true,
};

export const gym = (ground: Rgb, paint: Rgb, beyond: Rgb, lamp: Rgb): Floor => ({
  surface: boards,
  ground,
  keys: [paint, paint],
  arcs: [paint, paint],
  line: [240, 238, 230],
  beyond,
  lamp,
});
