import { trophyPicture } from '../../core';
import { builtOnce, easeOut, imageLayer, keys, lottieDocument } from '../../ui';
import { confettiPieces } from './confettiPieces';

const SIZE = [500, 600] as const;
const FRAMES = 81;
/** The frame at which the trophy has landed. */
const SETTLED = 20;

/** The foot of a trophy on its shelf, and its size. */
const FOOT = [250, 541, 0];
const TROPHY = [316, 492] as const;
const SHADOW = [331, 118] as const;
/** The light of the shelf; it reaches down to the lower edge. */
const LIGHT = [610, 610] as const;

const pop = {
  anchor: [TROPHY[0] / 2, TROPHY[1], 0],
  position: FOOT,
  scale: keys([0, [70, 70, 100], easeOut], [9, [112, 112, 100]], [15, [96, 96, 100]], [SETTLED, [100, 100, 100]]),
};

/** The trophy appears on its shelf and lights up. */
export const getClaimAnimation = builtOnce(({ trophyType, place }: { trophyType: number; place: number }) => {
  const picture = trophyPicture(trophyType, place);
  const outline = imageLayer(picture, TROPHY, { ...pop, isMatte: true });
  return lottieDocument({
    name: 'collect_trophy',
    version: '5.10.2',
    size: SIZE,
    frames: [0, FRAMES],
    layers: [
      ...confettiPieces(trophyType, SETTLED, FRAMES),
      outline,
      imageLayer('trophy_glow_overlay', [300, 600], {
        matted: 'inside',
        position: keys([SETTLED, [-60, 300, 0]], [SETTLED + 22, [560, 300, 0]]),
      }),
      outline,
      imageLayer('trophy_black_overlay', [500, 776], {
        matted: 'inside',
        position: [250, 300, 0],
        opacity: keys([0, 71], [SETTLED, 0]),
      }),
      imageLayer(picture, TROPHY, pop),
      imageLayer('trophy_shadow', SHADOW, {
        position: [FOOT[0] ?? 0, FOOT[1] ?? 0, 0],
        scale: pop.scale,
      }),
      imageLayer('trophy_light', LIGHT, {
        position: [250, SIZE[1] - LIGHT[1] / 2, 0],
        opacity: keys([SETTLED, 0], [SETTLED + 10, 100]),
      }),
    ],
  });
});
