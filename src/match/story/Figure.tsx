import { type Ref, useImperativeHandle } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { createStyles, type PictureName, useScale } from '../../core';
import { Picture } from '../../ui';
import { POSES, type ShooterMotion } from './shooterAnimation';
import { SHOOTER, SIZE, STAGE_HEIGHT } from './stage';

export interface FigureHandle {
  play: (motion: ShooterMotion) => void;
}

export interface FigureProps {
  /** All his poses side by side. */
  poses: PictureName;
  ref?: Ref<FigureHandle>;
}

const FRAME = 1000 / 30;
const STILL: ShooterMotion = { poses: [0], depths: [0] };

/** He takes one pose after the other: one picture moves behind a window, so that he is always there, and only once. */
export function Figure({ poses, ref }: FigureProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { width } = styles.body;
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
    return { transform: [{ translateX: -number * width }] };
  });

  return (
    <Animated.View aria-hidden style={[styles.body, body]}>
      <Animated.View style={[styles.poses, pose]}>
        <Picture name={poses} resizeMode="stretch" style={styles.poses} />
      </Animated.View>
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt }) => {
  const point = vspt(STAGE_HEIGHT) / SIZE[1];
  // Of whole pixels, or an edge of the next pose shows.
  const [width, height] = [Math.round(124.4 * point), Math.round(200 * point)];
  return {
    body: {
      position: 'absolute',
      left: (SHOOTER - 4.5) * point - width / 2,
      top: 88.5 * point - height / 2,
      width,
      height,
      overflow: 'hidden',
    },
    poses: { width: POSES.length * width, height },
  };
});
