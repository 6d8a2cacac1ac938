import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { hairline, LinearGradient, Picture } from '../../ui';
import { useSideColour } from '../sides';

/** So many players of each colour are drawn. */
const PLAYERS = 3;
/** Nine meetings follow each other before one repeats. */
const homeRival = (play: number) => ((play % PLAYERS) + 1) as 1 | 2 | 3;
const awayRival = (play: number) => homeRival(play + Math.floor(play / PLAYERS));

/** Two opponents who lean towards each other from both sides of a play's button, behind the board with its figures. */
export function PlayRivals({ number }: { number: number }) {
  const styles = useStyles();
  const home = useSideColour(false);
  const away = useSideColour(true);
  return (
    <View style={fixed.row}>
      <View style={fixed.half}>
        <Picture name={`row_rival_${homeRival(number)}_${home}`} style={styles.rival} />
      </View>
      <View style={[fixed.half, fixed.mirrored]}>
        <Picture name={`row_rival_${awayRival(number)}_${away}`} style={styles.rival} />
      </View>
      <View style={styles.board}>
        <LinearGradient colors={[PAINT[home], NIGHT, PAINT[away]]} {...ACROSS} style={StyleSheet.absoluteFill} />
      </View>
    </View>
  );
}

const NIGHT = 'rgb(16, 18, 32)';
const PAINT = { blue: 'rgb(8, 62, 142)', red: 'rgb(134, 14, 12)' };
const ACROSS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } } as const;

const fixed = StyleSheet.create({
  row: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { width: '50%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});

const useStyles = createStyles(({ hspt, vspt }) => ({
  // The faces end at the button.
  rival: { position: 'absolute', right: hspt(50) - vspt(3), bottom: vspt(6), height: vspt(39), aspectRatio: 1 },
  board: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: vspt(19.3),
    borderTopWidth: 2 * hairline,
    borderTopColor: 'rgba(255, 255, 255, 0.7)',
  },
}));
