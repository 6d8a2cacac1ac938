import type { PictureName } from '../../core';
import { easeOut, imageLayer, keys, lottieDocument, type LottieDocument } from '../../ui';
import { SHOT_FRAME_RATE } from './pace';

export const BASKET_FRAMES = [0, 60] as const;

const FADE = keys([64, 100], [75, 0]);

const basket = lottieDocument({
  name: 'Basket_Animation',
  size: [1080, 1920],
  frames: [0, 120],
  rate: SHOT_FRAME_RATE,
  layers: [
    // Anchored at the ring: the ball pulls the net down, which then swings back.
    imageLayer('ball_in_hoop', [165, 185], {
      id: 'ball_in_hoop',
      name: 'Ball_In_Basket.png',
      from: 48,
      to: 75,
      anchor: [82.5, 0, 0],
      position: [541.5, 241.6, 0],
      scale: keys(
        [48, [100, 108, 100], easeOut],
        [50, [93, 134, 100]],
        [53, [104, 101, 100]],
        [56, [98, 112, 100]],
        [59, [100, 106.95, 100]],
      ),
      opacity: FADE,
    }),
    imageLayer('hoop', [475, 948], {
      name: 'Object_Basket.png',
      anchor: [237.5, 944, 0],
      position: [540, 1112.25, 0],
    }),
    // Behind the board, which the golden light would cover.
    imageLayer('hoop_win', [729, 729], {
      name: 'Basket_Back_Effect.png',
      from: 48,
      to: 75,
      // The centre of the light, which is not the picture's.
      anchor: [387.5, 335.5, 0],
      position: [540, 313, 0],
      scale: keys([48, [35, 35, 100]], [51, [120, 120, 100]], [55, [100, 100, 100]]),
      rotation: keys([48, 0], [75, 10]),
      opacity: FADE,
    }),
  ],
});

/** The basket, with the ball in its net from the frame in which the thrown ball vanishes. */
export const basketAnimation = (ballInHoop: PictureName): LottieDocument => ({
  ...basket,
  assets: basket.assets.map((asset) => (asset.id === 'ball_in_hoop' ? { ...asset, p: ballInHoop } : asset)),
});
