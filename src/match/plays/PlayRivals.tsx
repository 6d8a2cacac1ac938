import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { LinearGradient, Picture } from '../../ui';
import { useSideColour } from '../sides';

/** So many players of each colour are drawn. */
const PLAYERS = 3;
/** Nine meetings follow each other before one repeats. */
const homeRival = (play: number) => ((play % PLAYERS) + 1) as 1 | 2 | 3;
const awayRival = (play: number) => homeRival(play + Math.floor(play / PLAYERS));

interface PlayRivalsProps {
  number: number;
  /** Without one between them they stand nearer to each other. */
  hasButton: boolean;
  opacity: number;
}

/** Two opponents who lean towards each other from both sides of a play's button. */
export function PlayRivals({ number, hasButton, opacity }: PlayRivalsProps) {
  const styles = useStyles();
  const rival = [styles.rival, !hasButton && styles.near];
  return (
    <View style={[fixed.row, { opacity }]}>
      <View style={fixed.half}>
        <Picture name={`row_rival_${homeRival(number)}_${useSideColour(false)}`} style={rival} />
      </View>
      <View style={[fixed.half, fixed.mirrored]}>
        <Picture name={`row_rival_${awayRival(number)}_${useSideColour(true)}`} style={rival} />
      </View>
      <LinearGradient colors={SHADE} style={fixed.shade} />
    </View>
  );
}

/** Keeps the possession on their chests readable. */
const SHADE = ['rgba(8, 9, 17, 0)', 'rgba(8, 9, 17, 0.55)', 'rgba(8, 9, 17, 0.8)'] as const;

const fixed = StyleSheet.create({
  row: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  shade: { position: 'absolute', left: 0, right: 0, top: '42%', bottom: 0 },
  half: { width: '50%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});

const useStyles = createStyles(({ hspt, vspt }) => ({
  // The faces end at the button.
  rival: { position: 'absolute', right: hspt(50) - vspt(4), bottom: 0, height: vspt(44), aspectRatio: 1 },
  near: { right: hspt(50) - vspt(9.5) },
}));
