import { imageLayer, keys, Lottie, lottieDocument } from '../../ui';

const SIZE = [130, 190] as const;
const FRAMES = 180;
const SHAPE = [114, 165] as const;
const MIDDLE = [65, 95, 0];
const rest = [0.333, 0, 0.667, 1] as const;

const rocking = keys([0, 0, rest], [45, 4, rest], [90, 0, rest], [135, -4, rest], [FRAMES, 0]);
const shape = { position: MIDDLE, rotation: rocking };

/** A bolt of glass in which the energy rises and sloshes. */
const refill = lottieDocument({
  name: 'Energy_Refill_Animation',
  size: SIZE,
  frames: [0, FRAMES],
  rate: 29.97,
  layers: [
    imageLayer('Energy-Mask', SHAPE, shape),
    imageLayer('Energy_Shape', SHAPE, { ...shape, isMatte: true }),
    imageLayer('Energy_Drop', [24, 36], {
      matted: 'inside',
      from: 160,
      position: keys([160, [72, -6, 0], [0.6, 0, 0.833, 0.833]], [176, [72, 104, 0]], [FRAMES, [72, 108, 0]]),
      opacity: keys([160, 100], [175, 100], [FRAMES, 0]),
    }),
    imageLayer('Energy_Shape', SHAPE, { ...shape, isMatte: true }),
    imageLayer('Energy_Liquid', [144, 120], {
      matted: 'inside',
      position: keys(
        [0, [65, 126, 0], rest],
        [45, [79, 124, 0], rest],
        [90, [65, 127, 0], rest],
        [135, [51, 124, 0], rest],
        [FRAMES, [65, 126, 0]],
      ),
    }),
    imageLayer('Energy_Shape', SHAPE, shape),
  ],
});

export function EnergyRefill({ height }: { height: number }) {
  return <Lottie document={refill} autoPlay loop style={{ height, aspectRatio: SIZE[0] / SIZE[1] }} />;
}
