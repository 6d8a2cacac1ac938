import type { PictureName } from '../../core';
import { easeIn, easeOut, imageLayer, keys, lottieDocument } from '../../ui';

const SIZE = [1080, 1000] as const;
const PANEL = [320, 242] as const;
const MIDDLE = 540;
const LINE = 600;

/** A panel that shoots in from its side, meets the other one in the middle and returns as the band closes. */
const panel = (picture: PictureName, side: -1 | 1, turn: -1 | 1) =>
  imageLayer(picture, PANEL, {
    // As high as the band, and so far apart that both lines of text stand between the players.
    scale: [turn * 175, 175, 100],
    position: keys(
      [4, [MIDDLE + side * 900, LINE, 0], easeOut],
      [13, [MIDDLE + side * 246, LINE, 0], easeIn],
      [16, [MIDDLE + side * 280, LINE, 0], easeOut],
      [50, [MIDDLE + side * 266, LINE, 0], easeIn],
      [58, [MIDDLE + side * 900, LINE, 0]],
    ),
    opacity: keys([4, 0], [6, 100], [54, 100], [58, 0]),
  });

const band = imageLayer('intro_animation/image_2', [1540, 461], {
  position: [MIDDLE, LINE, 0],
  scale: keys(
    [0, [100, 4, 100], easeOut],
    [7, [100, 108, 100], easeIn],
    [10, [100, 100, 100]],
    [52, [100, 100, 100], easeIn],
    [60, [100, 2, 100]],
  ),
  opacity: keys([0, 0], [3, 100], [54, 100], [60, 0]),
});

/** Flies up between the two lines of text as the panels meet. */
const ball = imageLayer('shooting_ball', [130, 130], {
  position: keys([12, [MIDDLE, LINE + 60, 0], easeOut], [18, [MIDDLE, LINE - 10, 0], easeIn], [23, [MIDDLE, LINE, 0]]),
  scale: keys([12, [20, 20, 100], easeOut], [18, [118, 118, 100], easeIn], [23, [105, 105, 100]]),
  rotation: keys([12, -60], [52, 20]),
  opacity: keys([11, 0], [13, 100], [50, 100], [54, 0]),
});

/** Turned so that the bright edges are outside and the texts lie on a calm background. */
const introOf = (left: PictureName, right: PictureName, turn: -1 | 1) =>
  lottieDocument({
    name: 'intro_animation',
    size: SIZE,
    frames: [0, 60],
    layers: [ball, panel(left, -1, turn), panel(right, 1, turn), band],
  });

/** By the side of the player's team, whose panel is blue. */
export const introAnimations = {
  home: introOf('intro_animation/image_0', 'intro_animation/image_1', -1),
  away: introOf('intro_animation/image_1', 'intro_animation/image_0', 1),
};
