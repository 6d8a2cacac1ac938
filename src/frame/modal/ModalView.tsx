import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { AuthNavigationScreens, createStyles, useAppSelector, useScale } from '../../core';

export interface ModalPlace {
  /** Covers the header and the menu too. */
  fullScreen?: boolean;
  /** Leaves what lies behind as bright as it is. */
  isClear?: boolean;
}

export interface ModalViewProps extends ModalPlace {
  /** Nothing in it can be pressed any more. */
  isClosed?: boolean;
  children: ReactNode;
}

/** The layer of the shown modal: it comes up from below the screen and dims what lies behind. */
export function ModalView({ fullScreen = false, isClear = false, isClosed = false, children }: ModalViewProps) {
  const styles = useStyles();
  const { viewportHeight } = useScale();
  const zIndex = useAppSelector(({ modalSystem }) => modalSystem.modalViewZIndex);
  const screen = useContext(NavigationRouteContext)?.name;
  const hasFrame = screen === undefined || screen === AuthNavigationScreens.Main;
  return (
    <Animated.View
      style={[
        styles.layer,
        hasFrame && !fullScreen && styles.betweenHeaderAndMenu,
        !isClear && styles.backdrop,
        {
          zIndex,
          animationName: { from: { transform: [{ translateY: 1.2 * viewportHeight }] } },
          animationDuration: 200,
          animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
        },
      ]}
    >
      {children}
      {isClosed && <View style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

const useStyles = createStyles(({ HEADER_HEIGHT, MENU_HEIGHT }) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  betweenHeaderAndMenu: { top: HEADER_HEIGHT, paddingBottom: MENU_HEIGHT },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
}));
