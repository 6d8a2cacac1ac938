import type { ReactNode, Ref } from 'react';
import { PixelRatio } from 'react-native';
import { createStyles, type PictureName } from '../../core';
import { IN_ROW, ROWS, type ShooterMotion } from './shooterAnimation';
import { SHOOTER, SIZE, STAGE_HEIGHT } from './stage';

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

/** The place of a pose on the stage, in the stage's points. */
export const WINDOW = { left: SHOOTER - 60.7, top: -16.9, width: 98.1, height: 161.1 } as const;

export const useFigureStyles = createStyles(({ vspt }) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  // Whole pixels, or the edge of the next pose would be visible.
  const width = PixelRatio.roundToNearestPixel(WINDOW.width * point);
  const height = PixelRatio.roundToNearestPixel(WINDOW.height * point);
  return {
    window: {
      position: 'absolute',
      left: WINDOW.left * point,
      top: WINDOW.top * point,
      width,
      height,
      overflow: 'hidden',
    },
    poses: { width: IN_ROW * width, height: ROWS * height },
  };
});

/** The length of a frame in milliseconds. */
export const FRAME = 1000 / 30;
