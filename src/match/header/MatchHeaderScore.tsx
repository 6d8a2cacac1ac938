import { Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useAppSelector } from '../../core';
import { FitText, hairline } from '../../ui';

/** The leading score is bold. */
export function MatchHeaderScore({ isSmallContainer = false }: { isSmallContainer?: boolean }) {
  const styles = useStyles();
  const home = useAppSelector(({ matchScreen }) => matchScreen.match.homePoints ?? 0);
  const away = useAppSelector(({ matchScreen }) => matchScreen.match.awayPoints ?? 0);
  return (
    <Animated.View style={[styles.box, isSmallContainer && styles.smallBox]}>
      <Animated.View style={[styles.score, isSmallContainer && styles.smallScore]}>
        <FitText role="status" aria-label={`${home} - ${away}`} style={styles.text}>
          <Text style={home > away && styles.ahead}>{home}</Text>-
          <Text style={away > home && styles.ahead}>{away}</Text>
        </FitText>
      </Animated.View>
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt, text, viewportWidth }) => ({
  box: {
    width: vspt(36),
    height: vspt(21),
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: 'height',
    transitionDuration: 500,
  },
  smallBox: { height: vspt(14) },
  score: {
    width: '100%',
    // Three digits on both sides end at the emblems.
    maxWidth: viewportWidth / 5,
    transitionProperty: 'transform',
    transitionDuration: 500,
    transform: [{ scale: 1 }],
  },
  smallScore: { transform: [{ scale: text.p6small.fontSize / text.p5.fontSize }] },
  text: {
    ...text.p5,
    textAlign: 'center',
    letterSpacing: -0.5,
    textShadowColor: 'black',
    textShadowOffset: { width: 0, height: hairline },
    textShadowRadius: hairline,
  },
  ahead: { fontFamily: text.h5.fontFamily },
}));
