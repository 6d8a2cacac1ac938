import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { AuthNavigationScreens, createStyles, useAppSelector, useScale } from '../../core';
import { Layer } from '../../ui';
import { useScreenFrame } from '../gameScreens';

export interface ModalPlace {
  /** Covers the header and the menu too. */
  fullScreen?: boolean;
  /** Leaves what lies behind as bright as it is. */
  isClear?: boolean;
}

export interface ModalViewProps extends ModalPlace {
  part: 'modal' | 'message';
  /** Nothing in it can be pressed any more. */
  isClosed?: boolean;
  /** Below the screen, while another modal is shown. */
  isAway?: boolean;
  children: ReactNode;
}

/** The layer of the shown modal: it comes up from below the screen and dims what lies behind. */
export function ModalView({
  part,
  fullScreen = false,
  isClear = false,
  isClosed = false,
  isAway = false,
  children,
}: ModalViewProps) {
  const styles = useStyles();
  const { viewportHeight } = useScale();
  const zIndex = useAppSelector(({ modalSystem }) => modalSystem.modalViewZIndex);
  const { header, menu } = useScreenFrame();
  const root = useContext(NavigationRouteContext)?.name;
  const isInGame = !fullScreen && (root === undefined || root === AuthNavigationScreens.Main);
  const isBelowHeader = isInGame && header;
  const below = { transform: [{ translateY: 1.2 * viewportHeight }] };
  return (
    <Layer
      part={part}
      isAway={isAway}
      spares={isBelowHeader ? 'header' : undefined}
      style={[styles.layer, isBelowHeader && styles.belowHeader, { zIndex }, isAway && below]}
    >
      <Animated.View
        style={[
          styles.content,
          isInGame && menu && styles.aboveMenu,
          !isClear && styles.backdrop,
          {
            animationName: { from: below },
            animationDuration: 200,
            animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
          },
        ]}
      >
        {children}
        {isClosed && <View style={StyleSheet.absoluteFill} />}
      </Animated.View>
    </Layer>
  );
}

const useStyles = createStyles(({ HEADER_HEIGHT, MENU_HEIGHT }) => ({
  layer: StyleSheet.absoluteFill,
  belowHeader: { top: HEADER_HEIGHT },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  aboveMenu: { paddingBottom: MENU_HEIGHT },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
}));
