import { StyleSheet, View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { Picture } from '../../ui';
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
  const isFirstRow = useAppSelector(({ matchScreen }) => matchScreen.matchPlays[0]?.number === number);
  const rival = [styles.rival, isFirstRow && styles.small];
  return (
    <View style={fixed.row}>
      <View style={fixed.half}>
        <Picture name={`row_rival_${homeRival(number)}_${home}`} style={rival} />
      </View>
      <View style={[fixed.half, fixed.mirrored]}>
        <Picture name={`row_rival_${awayRival(number)}_${away}`} style={rival} />
      </View>
    </View>
  );
}

const fixed = StyleSheet.create({
  row: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { width: '50%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});

const useStyles = createStyles(({ hspt, vspt }) => ({
  // The faces end at the button.
  rival: { position: 'absolute', right: hspt(50), bottom: vspt(11.5), height: vspt(35), aspectRatio: 1 },
  // Nothing of them can rise above the list.
  small: { height: vspt(28) },
}));
