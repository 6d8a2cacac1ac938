import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, type PictureName } from '../core';
import { Picture } from '../ui';

interface DuelProps {
  /** Both pictures face right. */
  blue: PictureName;
  red: PictureName;
  /** Blue stands at the right. */
  isSwapped?: boolean;
  /** Darker, behind a text that lies in front. */
  isDim?: boolean;
  /** Head and shoulders, above a strip that covers the rest of the header. */
  isSmall?: boolean;
  /** Has just won. */
  leaping?: 'blue' | 'red';
}

/** Two opponents who face each other from both ends of a header, with room for content between them. */
export function Duel({ isSwapped = false, isDim = false, isSmall = false, leaping, ...pictures }: DuelProps) {
  const styles = useStyles();
  const player = (side: 'blue' | 'red') => (
    <Animated.View style={isSmall && styles.small}>
      <Animated.View style={leaping === side && LEAP}>
        <Picture name={pictures[side]} style={styles.player} />
      </Animated.View>
    </Animated.View>
  );
  return (
    <View style={[styles.header, isDim && fixed.dim]}>
      {player(isSwapped ? 'red' : 'blue')}
      <View style={fixed.turned}>{player(isSwapped ? 'blue' : 'red')}</View>
    </View>
  );
}

const LEAP = {
  animationName: {
    from: { transform: [{ translateY: '30%' }] },
    '45%': { transform: [{ translateY: '-4%' }], animationTimingFunction: 'ease-in' },
    '70%': { transform: [{ translateY: '5%' }] },
  },
  animationDuration: 520,
  animationTimingFunction: 'ease-out',
} as const;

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
    overflow: 'hidden',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  player: { height: vspt(53), aspectRatio: 0.8 },
  // The head stands between the back button and the score.
  small: {
    transform: [{ translateX: vspt(8) }, { translateY: vspt(1) }, { scale: 0.66 }],
    transformOrigin: 'top left',
    // Not before the strip appears, or his legs would end in the air.
    transitionProperty: 'transform',
    transitionDelay: 300,
    transitionDuration: 200,
  },
}));
