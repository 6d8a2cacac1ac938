import type { Ref } from 'react';
import { PixelRatio } from 'react-native';
import { createStyles, type PictureName } from '../../core';
import { IN_ROW, ROWS, type ShooterMotion } from './shooterAnimation';
import { SHOOTER, SIZE, STAGE_HEIGHT } from './stage';

export interface FigureHandle {
  play: (motion: ShooterMotion) => void;
}

export interface FigureProps {
  /** The picture of all his poses. */
  poses: PictureName;
  ref?: Ref<FigureHandle>;
}

/** Where a pose stands on the stage, in its points. */
const WINDOW = { left: SHOOTER - 66.7, top: -10.25, width: 124.4, height: 204.4 } as const;

export const useFigureStyles = createStyles(({ vspt }) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  // Of whole pixels, or an edge of the next pose shows.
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

/** Milliseconds. */
export const FRAME = 1000 / 30;
