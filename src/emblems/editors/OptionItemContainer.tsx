import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useTranslation } from '../../core';
import { hairline, LinearGradient, Touchable } from '../../ui';

interface OptionItemContainerProps {
  /** Translated. */
  label?: string;
  /** Distinguishes options with the same label. */
  number?: number;
  isSelected: boolean;
  onPress: () => unknown;
  children?: ReactNode;
}

/** An option in a grid with five columns. */
export function OptionItemContainer({ label = '', number, isSelected, onPress, children }: OptionItemContainerProps) {
  const styles = useStyles();
  const name = useTranslation(label);
  return (
    <Touchable
      accessibilityLabel={[name, number].filter(Boolean).join(' ')}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      activeOpacity={0.9}
      onPress={onPress}
      style={[styles.cell, isSelected && styles.selected]}
    >
      <View style={styles.frame}>
        <LinearGradient colors={['rgb(24, 25, 31)', 'rgb(50, 51, 61)']} style={styles.rim}>
          <LinearGradient colors={['rgb(78, 80, 94)', 'rgb(56, 57, 68)']} style={styles.face}>
            {children}
          </LinearGradient>
        </LinearGradient>
      </View>
    </Touchable>
  );
}

export const SELECTION_BLUE = 'rgb(59, 129, 210)';

const useStyles = createStyles(({ vspt }) => ({
  cell: { width: '19.9%', aspectRatio: 1, padding: vspt(1), borderRadius: vspt(2) },
  selected: { backgroundColor: SELECTION_BLUE },
  frame: { flex: 1, padding: hairline, backgroundColor: 'black', borderRadius: vspt(1.5), overflow: 'hidden' },
  rim: { flex: 1, padding: 2 * hairline, borderRadius: vspt(1.5) },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: vspt(1.5), overflow: 'hidden' },
}));
