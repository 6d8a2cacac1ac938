import type { ReactNode, Ref } from 'react';
import { PixelRatio } from 'react-native';
import { createStyles, type PictureName } from '../../core';
import { IN_ROW, POSE, ROWS, type ShooterMotion } from './shooterAnimation';
import { FARTHER, onShooter, SHOOTER, SIZE, STAGE_HEIGHT } from './stage';

export interface FigureHandle {
  play: (motion: ShooterMotion) => void;
}

export interface FigureProps {
  /** The picture with all his poses. */
  poses: PictureName;
  /** What he wears in it, over the whole picture. */
  children: ReactNode;
  ref?: Ref<FigureHandle>;
}

const [LEFT, TOP] = onShooter(-77, -40);

export const useFigureStyles = createStyles(({ vspt }) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  // Whole pixels, or the edge of the next pose would be visible.
  const width = PixelRatio.roundToNearestPixel(POSE.width * FARTHER * point);
  const height = PixelRatio.roundToNearestPixel(POSE.height * FARTHER * point);
  return {
    window: {
      position: 'absolute',
      left: (SHOOTER + LEFT) * point,
      top: TOP * point,
      width,
      height,
      overflow: 'hidden',
    },
    poses: { width: IN_ROW * width, height: ROWS * height },
  };
});

/** The length of a frame in milliseconds. */
export const FRAME = 1000 / 30;
