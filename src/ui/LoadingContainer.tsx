import { useState } from 'react';
import { View } from 'react-native';
import { gstyles, useScale, useTimeout, useTranslation } from '../core';
import { imageLayer, type Key, keys, lottieDocument, PictureMotion } from './lottie';

const SIZE = [135, 105] as const;
const FRAMES = 24;
const TOP = 37.75;
const FLOOR = 100.25;
const REST = 78.261;
const FIRST_TOUCH = 8.73;
const STEP = 2.18;

/** Height and stretch of a ball in the frames around its touch of the floor. */
const BOUNCE: readonly (readonly [frame: number, y: number, height: number])[] = [
  [-8.73, TOP, REST],
  [-2.18, 80, 105.435],
  [0, FLOOR, 63.587],
  [3, 76, 98.505],
  [8.73, TOP, REST],
];

const bounce = (touch: number, value: (y: number, height: number) => readonly number[]) => {
  const at: Key[] = BOUNCE.map(([frame, y, height]) => [frame + touch, value(y, height)]);
  return keys(...at);
};

type Ball = 'loading/ball' | 'loading/white_ball';

const ball = (picture: Ball, x: number, place: number) =>
  imageLayer(picture, [46, 46], {
    name: place === 2 ? 'bouncing_ball.png' : 'ball.png',
    anchor: [23, 46, 0],
    position: bounce(FIRST_TOUCH + place * STEP, (y) => [x, y, 0]),
    scale: bounce(FIRST_TOUCH + place * STEP, (_, height) => [REST, height, 100]),
  });

const loading = (picture: Ball) =>
  lottieDocument({
    name: 'Loading_Animation',
    size: SIZE,
    frames: [0, FRAMES],
    layers: [ball(picture, 115.5, 2), ball(picture, 68.5, 1), ball(picture, 21, 0)],
  });
const ORANGE_BALLS = loading('loading/ball');
const WHITE_BALLS = loading('loading/white_ball');

/** Nothing is shown for short waits: rendering the balls would take longer than most content. */
const SHOWING_DELAY = 100;

const useIsLate = () => {
  const [isLate, setIsLate] = useState(false);
  useTimeout(() => setIsLate(true), SHOWING_DELAY);
  return isLate;
};

interface LoadingContainerProps {
  /** Pixels. */
  height?: number;
  /** For a coloured background. */
  isWhite?: boolean;
}

/** Three bouncing balls in the middle of the available space. */
export function LoadingContainer({ height, isWhite = false }: LoadingContainerProps) {
  const { vspt } = useScale();
  const isLate = useIsLate();
  const box = { height: height ?? vspt(18), aspectRatio: SIZE[0] / SIZE[1] };
  const label = useTranslation('Loading');
  return (
    <View
      style={[gstyles.containerFull, gstyles.contentCentered]}
      accessibilityRole="progressbar"
      accessibilityLabel={label}
    >
      <View style={box}>
        {isLate && (
          <PictureMotion
            document={isWhite ? WHITE_BALLS : ORANGE_BALLS}
            autoPlay
            loop
            explains
            resizeMode="cover"
            style={box}
          />
        )}
      </View>
    </View>
  );
}
