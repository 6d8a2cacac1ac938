import { createRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useScale } from '../core';
import { LinearGradient } from './LinearGradient';

/** The view that holds the whole game. Positions are measured relative to it. */
export const gameView = createRef<View>();

interface GameFrameProps {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The area of the game, centred in a wide window. */
export function GameFrame({ ref, style, children }: GameFrameProps) {
  const { viewportWidth } = useScale();
  return (
    <View ref={ref} style={[fixed.frame, { width: viewportWidth }, style]}>
      {children}
    </View>
  );
}

/** Fills the whole window, also beside the game. */
export function WindowGround({ children }: { children: ReactNode }) {
  const { viewportWidth } = useScale();
  const isWide = useWindowDimensions().width > viewportWidth;
  return (
    <View style={fixed.window}>
      {isWide && <LinearGradient {...DUSK} style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

const DUSK = { colors: ['rgb(42, 44, 57)', 'rgb(27, 28, 36)', 'rgb(14, 15, 20)'], locations: [0, 0.55, 1] } as const;

const fixed = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'black' },
  frame: {
    flex: 1,
    alignSelf: 'center',
    overflow: 'hidden',
  },
});
