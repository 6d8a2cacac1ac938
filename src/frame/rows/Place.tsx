import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { LinearGradient, Picture } from '../../ui';
import { TeamStats } from './teamCells';
import type { Cell } from './widths';

const light = (metal: string) => [`rgba(${metal}, 0.42)`, `rgba(${metal}, 0.14)`, `rgba(${metal}, 0)`] as const;

const MEDALS = [
  { medal: 'place_gold', colors: light('255, 178, 36') },
  { medal: 'place_silver', colors: light('150, 168, 206') },
  { medal: 'place_bronze', colors: light('224, 122, 62') },
] as const;

interface PlaceProps extends Cell {
  position: number;
  /** The row has a light of its own. */
  isInLight?: boolean;
}

/** A place in a ranking. The first three have a medal, whose light falls along the row. */
export function Place({ position, isInLight = false, propStyles }: PlaceProps) {
  const styles = useStyles();
  const won = MEDALS[position - 1];
  const number = <TeamStats stat={position > 0 ? `${position}.` : '-'} propStyles={propStyles} />;
  if (!won) return number;
  return (
    <View style={fixed.place}>
      {!isInLight && <LinearGradient colors={won.colors} start={fixed.left} end={fixed.right} style={styles.light} />}
      <View style={fixed.middle}>
        <Picture name={won.medal} style={styles.medal} />
      </View>
      {number}
    </View>
  );
}

const fixed = {
  ...StyleSheet.create({
    place: { height: '100%' },
    middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  }),
  left: { x: 0, y: 0.5 },
  right: { x: 1, y: 0.5 },
};

const useStyles = createStyles(({ vspt, hspt }) => ({
  light: { position: 'absolute', top: 0, bottom: 0, left: 0, width: hspt(300) },
  medal: { width: vspt(11.5), height: vspt(11.5) },
}));
