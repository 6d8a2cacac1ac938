import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { createStyles, useTimeout } from '../core';
import { useReadOut } from './SpokenText';
import { hairline } from './hairline';
import { TriangleArrow } from './icons';

const SHOWN_TIME = 3600;

const passing = (start: 0 | 1): CSSAnimationProperties => ({
  animationName: { '0%': { opacity: start }, '8.3%': { opacity: 1 }, '91.7%': { opacity: 1 }, '100%': { opacity: 0 } },
  animationDuration: SHOWN_TIME,
  animationFillMode: 'forwards',
});

const shownAtOnce = passing(1);
const fadedIn = passing(0);

interface TooltipProps {
  /** The edge at which the arrow is. */
  arrow: 'top' | 'bottom' | 'right';
  arrowStyles?: StyleProp<ViewStyle>;
  propStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white box that explains what its arrow points at. */
export function Tooltip({ arrow, arrowStyles, propStyles, children }: TooltipProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, propStyles]}>
      <View style={[styles.arrow, styles[arrow], arrowStyles]}>
        <TriangleArrow direction={arrow} color="black" propStyles={[styles.triangle, fixed.edge, fixed[arrow]]} />
        <TriangleArrow direction={arrow} color="white" propStyles={styles.triangle} />
      </View>
      {children}
    </View>
  );
}

interface PassingProps {
  fadesIn?: boolean;
  style?: StyleProp<ViewStyle>;
  onAnimationEnd: () => void;
  children: ReactNode;
}

/** Shows its children long enough to be read, then fades out and calls `onAnimationEnd`. */
export function Passing({ fadesIn = false, style, onAnimationEnd, children }: PassingProps) {
  useTimeout(onAnimationEnd, SHOWN_TIME);
  return (
    <Animated.View {...useReadOut()} style={[style, fadesIn ? fadedIn : shownAtOnce]} pointerEvents="none">
      {children}
    </Animated.View>
  );
}

/** The border continues around the arrow. */
const fixed = StyleSheet.create({
  edge: { position: 'absolute' },
  top: { top: -2 * hairline },
  bottom: { top: 2 * hairline },
  right: { left: 2 * hairline },
});

const useStyles = createStyles(({ vspt, hspt }) => ({
  box: {
    justifyContent: 'center',
    paddingVertical: vspt(3),
    paddingHorizontal: hspt(8),
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
    backgroundColor: 'white',
  },
  arrow: { position: 'absolute' },
  triangle: { height: vspt(7) },
  top: { top: -vspt(5.5) },
  bottom: { bottom: -vspt(5.5) },
  right: { right: -vspt(4) },
}));
