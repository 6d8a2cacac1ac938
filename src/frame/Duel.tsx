import { StyleSheet, View } from 'react-native';
import { createStyles, type PictureName } from '../core';
import { Picture } from '../ui';

export interface DuelProps {
  /** Both look to the right. */
  blue: PictureName;
  red: PictureName;
  /** Blue stands at the right. */
  isSwapped?: boolean;
  /** Steps back behind what is told in front of it. */
  isDim?: boolean;
}

/** Two opponents face each other from the ends of a header; what the match is about stands between them. */
export function Duel({ blue, red, isSwapped = false, isDim = false }: DuelProps) {
  const styles = useStyles();
  return (
    <View style={[styles.header, isDim && fixed.dim]}>
      <Picture name={isSwapped ? red : blue} style={styles.player} />
      <Picture name={isSwapped ? blue : red} style={[styles.player, fixed.turned]} />
    </View>
  );
}

const fixed = StyleSheet.create({
  dim: { opacity: 0.5 },
  turned: { transform: [{ scaleX: -1 }] },
});

const useStyles = createStyles(({ vspt }) => ({
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: vspt(53),
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  player: { height: vspt(53), aspectRatio: 0.8 },
}));
