import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, pictureRatio, useAppSelector } from '../../core';
import { timeOf } from './pace';

const WIDTH = 1080;
const HEIGHT = 1920;
/** From the outer edge of the left shield to that of the right one, including their pieces when they break. */
const SHIELDS_WIDTH = 1000;

/** The foot of the basket's post, from the upper edge of the stage and as a share of the background's height. */
const FOOT = 1112;
const FOOT_IN_BACKGROUND = 0.627;

const scaleIn = (width: number, height: number) => Math.min(height / HEIGHT, width / SHIELDS_WIDTH);

/** The background fills the screen, with the place for the basket where the stage has it. */
export const useBackground = createStyles(({ viewportWidth, screenHeight }) => {
  const height = Math.max(screenHeight, viewportWidth / pictureRatio('bg_shooting_screen'));
  const foot = screenHeight - (HEIGHT - FOOT) * scaleIn(viewportWidth, screenHeight);
  const top = Math.min(0, Math.max(screenHeight - height, foot - height * FOOT_IN_BACKGROUND));
  return { picture: { top, height } };
});

const still = { transform: [{ translateY: 0 }] };

/** Shakes the stage when a shield stops the ball. */
const BLOW = {
  animationName: {
    from: still,
    '20%': { transform: [{ translateY: 9 }] },
    '45%': { transform: [{ translateY: -5 }] },
    '70%': { transform: [{ translateY: 3 }] },
    to: still,
  },
  animationDelay: timeOf(21),
  animationDuration: 280,
} as const;

/**
 * The common rectangle of the throw and the basket, so that the ball meets the ring on every screen. It is as high as possible
 * without cutting off a shield at the sides, and ends at the screen's lower edge, where the ball is thrown.
 */
export function Stage({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState<ViewStyle>();
  const isBlocked = useAppSelector(
    ({ shootingScreen: { selectedDirection, shootingOutcome } }) =>
      selectedDirection > 0 && shootingOutcome?.scored === false,
  );
  return (
    <View
      style={fixed.screen}
      onLayout={({ nativeEvent: { layout } }) => {
        const scale = scaleIn(layout.width, layout.height);
        const width = WIDTH * scale;
        setPlace({ position: 'absolute', bottom: 0, left: (layout.width - width) / 2, width, height: HEIGHT * scale });
      }}
    >
      {place && <Animated.View style={[place, isBlocked && BLOW]}>{children}</Animated.View>}
    </View>
  );
}

const fixed = StyleSheet.create({ screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' } });
