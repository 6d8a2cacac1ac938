import { StyleSheet, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { hardTextShadow, LinearGradient, Picture, RowLight } from '../../ui';
import { TeamStats } from './teamCells';
import type { Cell } from './widths';

const MEDALS = [
  { medal: 'place_gold', light: '255, 178, 36' },
  { medal: 'place_silver', light: '150, 168, 206' },
  { medal: 'place_bronze', light: '224, 122, 62' },
] as const;

/** Turns a colour into metal that is lit from above. */
const POLISH = ['rgba(255, 255, 255, 0.5)', 'rgba(255, 255, 255, 0)', 'rgba(60, 20, 0, 0.5)'] as const;

interface PlaceProps extends Cell {
  position: number;
  /** The row has a light of its own. */
  isInLight?: boolean;
}

/** A place in a ranking. The first three have a medal, whose light falls along the row. */
export function Place({ position, isInLight = false, propStyles }: PlaceProps) {
  const styles = useStyles();
  const { hspt } = useScale();
  const won = MEDALS[position - 1];
  const number = (
    <TeamStats
      stat={position > 0 ? `${position}.` : '-'}
      propStyles={propStyles}
      textStyles={won && styles.wonNumber}
    />
  );
  if (!won) {
    return (
      <View style={fixed.plate}>
        <View style={fixed.slant} />
        {number}
      </View>
    );
  }
  return (
    <View style={fixed.place}>
      {!isInLight && <RowLight colour={won.light} width={hspt(470)} />}
      <View style={fixed.cut}>
        <LinearGradient colors={POLISH} style={[fixed.slant, { backgroundColor: `rgb(${won.light})` }]} />
      </View>
      <View style={fixed.middle}>
        <Picture name={won.medal} style={styles.medal} />
      </View>
      {number}
    </View>
  );
}

const fixed = StyleSheet.create({
  place: { height: '100%' },
  plate: { height: '100%', overflow: 'hidden' },
  // Begins before the row, so that only its right end is slanted.
  slant: {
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
  cut: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

const useStyles = createStyles(({ vspt, text }) => ({
  // Some columns are narrower.
  medal: { width: vspt(13.5), maxWidth: '84%', aspectRatio: 1 },
  wonNumber: { ...text.h8, ...hardTextShadow },
}));
