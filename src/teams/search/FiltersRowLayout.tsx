import type { ReactNode } from 'react';
import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import { hairline, LinearGradient, Touchable } from '../../ui';

interface FiltersRowLayoutProps {
  isChosen?: boolean;
  onPress: () => unknown;
  children: ReactNode;
}

/** One line of the filter menu, or one option of a filter. */
export function FiltersRowLayout({ isChosen, onPress, children }: FiltersRowLayoutProps) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} aria-selected={isChosen} style={styles.row}>
      <LinearGradient {...COMMON_GRADIENT_COLORS} style={styles.face}>
        {children}
      </LinearGradient>
    </Touchable>
  );
}

/** In vertical units, including the space to the next row. */
export const FILTERS_ROW_HEIGHT = 26;

const useStyles = createStyles(({ vspt, hspt }) => ({
  row: { width: '100%', height: vspt(FILTERS_ROW_HEIGHT), paddingBottom: vspt(3) },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: hspt(8),
    paddingHorizontal: hspt(16),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(3),
  },
}));
