import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import { FitText, hairline, LinearGradient } from '../../ui';

/** How often a trophy was won, where it was won more than once. */
export function TrophiesCount({ count, isSmall = false }: { count: number; isSmall?: boolean }) {
  const styles = useStyles();
  if (count <= 1) return null;
  return (
    <LinearGradient {...COMMON_GRADIENT_COLORS} style={[styles.badge, isSmall && styles.small]}>
      <FitText style={isSmall ? styles.smallNumber : styles.number}>{count}</FitText>
    </LinearGradient>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  badge: {
    position: 'absolute',
    right: -vspt(1),
    bottom: vspt(1),
    width: vspt(9),
    height: vspt(9),
    alignItems: 'center',
    justifyContent: 'center',
    padding: hairline,
    borderWidth: hairline,
    borderColor: 'rgb(172, 172, 172)',
    borderRadius: vspt(5),
  },
  small: { width: vspt(6), height: vspt(6) },
  number: { ...text.h8, textAlign: 'center' },
  smallNumber: { ...text.h9, textAlign: 'center' },
}));
