import { useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useScale } from '../../core';
import { Picture } from '../../ui';
import { type FigureProps, FRAME, useFigureStyles } from './figureStyles';
import type { ShooterMotion } from './shooterAnimation';
import { SIZE, STAGE_HEIGHT } from './stage';

const STILL: ShooterMotion = { poses: [[0, 0]], lifts: [0] };

/** The shooter. One picture holds all his poses and moves behind a window, so that exactly one of them is visible at any time. */
export function Figure({ poses, children, ref }: FigureProps) {
  const styles = useFigureStyles();
  const { width, height } = styles.window;
  const point = useScale().vspt(STAGE_HEIGHT) / SIZE[1];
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
    const { lifts } = motion.get();
    const first = Math.floor(frame.get());
    const from = lifts[first] ?? 0;
    const to = lifts[first + 1] ?? from;
    return { transform: [{ translateY: -point * (from + (to - from) * (frame.get() - first)) }] };
  });
  const pose = useAnimatedStyle(() => {
    // Rounded, so that the pose changes halfway between two frames, while the ball moves evenly.
    const [column, row] = motion.get().poses[Math.round(frame.get())] ?? [0, 0];
    return { transform: [{ translateX: -column * width }, { translateY: -row * height }] };
  });

  return (
    <Animated.View aria-hidden style={[styles.window, body]}>
      <Animated.View style={[styles.poses, pose]}>
        <Picture name={poses} resizeMode="stretch" style={[StyleSheet.absoluteFill, styles.poses]} />
        {children}
      </Animated.View>
    </Animated.View>
  );
}
