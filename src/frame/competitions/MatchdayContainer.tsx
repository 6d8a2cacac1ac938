import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { Picture, Touchable } from '../../ui';

interface MatchdayContainerProps {
  isSelected: boolean;
  /** The strip is longer than the screen. */
  isScrollable?: boolean;
  onPress?: () => unknown;
  children: ReactNode;
}

/** One day of a strip from which the player chooses. */
export function MatchdayContainer({ isSelected, isScrollable = false, onPress, children }: MatchdayContainerProps) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      disabled={isSelected}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.cell, isScrollable ? styles.fixed : styles.share]}
    >
      {isSelected && (
        <View style={styles.glow}>
          <Picture name="selected_glow" style={StyleSheet.absoluteFill} />
        </View>
      )}
      {children}
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, viewportWidth }) => ({
  cell: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  fixed: { width: 0.22 * viewportWidth },
  share: { flex: 1 },
  glow: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    height: vspt(15),
    aspectRatio: 4.551282051282051,
    pointerEvents: 'none',
  },
}));
