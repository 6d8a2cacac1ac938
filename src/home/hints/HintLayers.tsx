import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { DIM_COLOR, ModalBackground } from '../../frame';

interface HintLayersProps {
  /** Where the card begins that the hint is about, in pixels of the list. */
  top: number;
  bubble: ReactNode;
  /** Over the card, its upper edge at the card's. */
  children: ReactNode;
  takesTouches?: boolean;
}

/** Darkens the list under the card, which stands between the two layers, and shows over it what to do. */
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
  bubble: { width: '77%', marginBottom: vspt(4), paddingVertical: vspt(8), paddingHorizontal: hspt(3) },
  motion: { zIndex: 11 },
  untouchable: { pointerEvents: 'none' },
}));
