import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { AuthNavigationScreens, createStyles, useAppSelector, useScale } from '../../core';
import { Cover, Layer } from '../../ui';
import { useScreenFrame } from '../gameScreens';
import { headerBarHeight } from '../header/Header';
import { ModalBackdrop } from './ModalBackdrop';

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

/** The layer of a modal of the queue. */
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
      <ModalBackdrop isClear={isClear} style={isInGame && menu && styles.aboveMenu}>
        {children}
        {isClosed && <Cover />}
      </ModalBackdrop>
    </Layer>
  );
}

const useStyles = createStyles((scale) => ({
  layer: StyleSheet.absoluteFill,
  belowHeader: { top: headerBarHeight(scale) },
  aboveMenu: { paddingBottom: scale.MENU_HEIGHT },
}));
