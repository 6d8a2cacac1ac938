import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { DIM_COLOR, ModalBackground } from '../../frame';

interface HintLayersProps {
  /** The upper edge of the card that the hint is about, in pixels of the list. */
  top: number;
  bubble: ReactNode;
  /** Shown over the card, from its upper edge. */
  children: ReactNode;
  takesTouches?: boolean;
}

/** Darkens the list below the card, and shows a hint above it. By `zIndex` the card is between the two layers. */
export function HintLayers({ top, bubble, children, takesTouches = false }: HintLayersProps) {
  const styles = useStyles();
  return (
    <>
      <View style={[StyleSheet.absoluteFill, styles.dim]}>
        <View style={[styles.above, { height: top }]}>
          <ModalBackground hasBottomArrow propStyles={styles.bubble}>
            {bubble}
          </ModalBackground>
        </View>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.motion, { top }, !takesTouches && styles.untouchable]}>
        {children}
      </View>
    </>
  );
}

export const useHintText = createStyles(({ text }) => ({
  text: { ...text.p7small, color: 'black', textAlign: 'center', letterSpacing: -0.4 },
}));

const useStyles = createStyles(({ vspt, hspt }) => ({
  dim: { zIndex: 1, backgroundColor: DIM_COLOR },
  above: { alignItems: 'center', justifyContent: 'flex-end' },
  bubble: { width: '77%', marginBottom: vspt(4), paddingVertical: vspt(8), paddingHorizontal: hspt(8) },
  motion: { zIndex: 11 },
  untouchable: { pointerEvents: 'none' },
}));
