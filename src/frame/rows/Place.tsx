import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { hardTextShadow, Picture } from '../../ui';
import { TeamStats } from './teamCells';
import type { Cell } from './widths';

const MEDALS = ['place_gold', 'place_silver', 'place_bronze'] as const;

interface PlaceProps extends Cell {
  position: number;
  /** The first three win something, and wear medals. */
  hasMedals?: boolean;
}

/** A place in a ranking. */
export function Place({ position, hasMedals = false, propStyles }: PlaceProps) {
  const styles = useStyles();
  const medal = hasMedals && MEDALS[position - 1];
  return (
    <View style={fixed.place}>
      <View style={fixed.plate} />
      {medal && (
        <View style={fixed.middle}>
          <Picture name={medal} resizeMode="contain" style={styles.medal} />
        </View>
      )}
      <TeamStats
        stat={position > 0 ? `${position}.` : '-'}
        propStyles={propStyles}
        textStyles={medal && styles.wonNumber}
      />
    </View>
  );
}

const fixed = StyleSheet.create({
  place: { height: '100%', overflow: 'hidden' },
  // Begins before the row, so that only its right end is slanted.
  plate: {
    position: 'absolute',
    top: 0,
    right: 10,
    bottom: 0,
    left: -12,
    transform: [{ skewX: '-12deg' }],
    borderRightWidth: 1.5,
    borderRightColor: 'rgba(255, 255, 255, 0.28)',
    backgroundColor: 'rgba(255, 255, 255, 0.09)',
  },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

const useStyles = createStyles(({ vspt, text }) => ({
  // In a narrower column the whole medal is drawn smaller within this box.
  medal: { width: vspt(13.5), maxWidth: '84%', height: vspt(13.5) },
  wonNumber: { ...text.h8, ...hardTextShadow },
}));
