import { type Ref, useImperativeHandle } from 'react';
import { PixelRatio } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { createStyles, type PictureName, useScale } from '../../core';
import { Picture } from '../../ui';
import { IN_ROW, type ShooterMotion } from './shooterAnimation';
import { SHOOTER, SIZE, STAGE_HEIGHT } from './stage';

export interface FigureHandle {
  play: (motion: ShooterMotion) => void;
}

export interface FigureProps {
  /** The picture of all his poses. */
  poses: PictureName;
  ref?: Ref<FigureHandle>;
}

const FRAME = 1000 / 30;
const STILL: ShooterMotion = { poses: [0], depths: [0] };

/** He takes one pose after the other: one picture moves behind a window, so that he is always there, and only once. */
export function Figure({ poses, ref }: FigureProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { width, height } = styles.body;
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  const motion = useSharedValue(STILL);
  const frame = useSharedValue(0);

  useImperativeHandle(ref, () => ({
    play(next) {
      const last = next.poses.length - 1;
      motion.set(next);
      frame.set(0);
      frame.set(withTiming(last, { duration: last * FRAME, easing: Easing.linear }));
    },
  }));

  const body = useAnimatedStyle(() => {
    const { depths } = motion.get();
    const first = Math.floor(frame.get());
    const from = depths[first] ?? 0;
    const to = depths[first + 1] ?? from;
    return { transform: [{ translateY: point * (from + (to - from) * (frame.get() - first)) }] };
  });
  const pose = useAnimatedStyle(() => {
    const number = motion.get().poses[Math.floor(frame.get())] ?? 0;
    return {
      transform: [{ translateX: -(number % IN_ROW) * width }, { translateY: -Math.floor(number / IN_ROW) * height }],
    };
  });

  return (
    <Animated.View aria-hidden style={[styles.body, body]}>
      <Animated.View style={[styles.poses, pose]}>
        <Picture name={poses} resizeMode="stretch" style={styles.poses} />
      </Animated.View>
    </Animated.View>
  );
}

/** Where a pose stands on the stage, in its points. */
const WINDOW = { left: SHOOTER - 66.7, top: -10.25, width: 124.4, height: 200 } as const;

const useStyles = createStyles(({ vspt }) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  // Of whole pixels, or an edge of the next pose shows.
  const width = PixelRatio.roundToNearestPixel(WINDOW.width * point);
  const height = PixelRatio.roundToNearestPixel(WINDOW.height * point);
  return {
    body: {
      position: 'absolute',
      left: WINDOW.left * point,
      top: WINDOW.top * point,
      width,
      height,
      overflow: 'hidden',
    },
    poses: { width: IN_ROW * width, height: 2 * height },
  };
});
