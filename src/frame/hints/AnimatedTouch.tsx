import type { StyleProp, ViewStyle } from 'react-native';
import { createStyles } from '../../core';
import { easeInOut, imageLayer, keys, lottieDocument, PictureMotion } from '../../ui';

const SIZE = 500;
/** Where the finger presses. */
const TARGET = [250, 315] as const;
const HAND = [150, 223] as const;
const FINGERTIP = [22, 8] as const;
/** The hand turns and shrinks around the heel of the palm, which stays where it is. */
const HEEL = [110, 190] as const;
const TILT = -14;

const turned = (TILT * Math.PI) / 180;
const reach = [FINGERTIP[0] - HEEL[0], FINGERTIP[1] - HEEL[1]] as const;
const rest = [
  TARGET[0] - (reach[0] * Math.cos(turned) - reach[1] * Math.sin(turned)),
  TARGET[1] - (reach[0] * Math.sin(turned) + reach[1] * Math.cos(turned)),
] as const;

const touchPointer = lottieDocument({
  name: 'Tap_Hand',
  size: [SIZE, SIZE],
  frames: [0, 60],
  layers: [
    imageLayer('Icon_Hand', HAND, {
      name: 'Icon_Hand.png',
      anchor: [...HEEL, 0],
      position: keys([0, [rest[0] + 24, rest[1] + 30, 0], easeInOut], [5, [...rest, 0]]),
      rotation: keys([5, 0, easeInOut], [11, TILT], [19, TILT, easeInOut], [30, 0]),
      scale: keys([9, [100, 100, 100], easeInOut], [13, [92, 92, 100], easeInOut], [19, [100, 100, 100]]),
      opacity: keys([0, 0], [5, 100], [30, 100], [35, 0]),
    }),
    imageLayer('Tap_Circle', [99, 99], {
      name: 'Tap_Circle.png',
      position: [...TARGET, 0],
      scale: keys([11, [0, 0, 100], easeInOut], [21, [200, 200, 100]]),
      opacity: keys([10, 0, 'hold'], [11, 100], [16, 100], [21, 0]),
    }),
  ],
});

/** Places the animation in the box of `propStyles` so that the finger presses this point of it. */
export const touchAt = (x: number, y: number, size: number): ViewStyle => ({
  left: x - (TARGET[0] / SIZE) * size,
  top: y - (TARGET[1] / SIZE) * size,
});

/** Vertical design units of a side. */
export const TOUCH_SIZE = 94;

/** A hand that taps, over and over. */
export function AnimatedTouch({ propStyles }: { propStyles?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return (
    <PictureMotion
      document={touchPointer}
      autoPlay
      loop
      explains
      speed={0.7}
      resizeMode="cover"
      style={[styles.box, propStyles]}
    />
  );
}

const useStyles = createStyles(({ vspt }) => ({
  box: { position: 'absolute', height: vspt(TOUCH_SIZE), aspectRatio: 1, pointerEvents: 'none' },
}));
