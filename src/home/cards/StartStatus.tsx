import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useScale, useTranslation } from '../../core';
import { hardTextShadow, MatchTime } from '../../ui';
import { useHasStarted } from './useHasStarted';

/** A CSS animation, which needs no JavaScript while it runs. */
const PULSE = {
  animationName: { from: { opacity: 0.1 }, '50%': { opacity: 1 }, to: { opacity: 0.1 } },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** The word lights up and goes out like a lamp; its letters stay legible meanwhile. */
function LiveStatus() {
  const styles = useStyles();
  const label = useTranslation('LIVE');
  return (
    <View>
      <View aria-hidden style={styles.letters}>
        <Text style={styles.unlit}>{label}</Text>
      </View>
      <Animated.Text style={[styles.lit, PULSE]}>{label}</Animated.Text>
    </View>
  );
}

const useStyles = createStyles(({ text }) => ({
  letters: { position: 'absolute' },
  unlit: { ...text.h6, ...hardTextShadow, color: 'rgb(255, 220, 180)' },
  lit: { ...text.h6, textShadowColor: 'rgb(255, 232, 170)', textShadowRadius: 8 },
}));

/** The start of an event, or that it is running. */
export function StartStatus({ datetime }: { datetime: string }) {
  const { boxShrink } = useScale();
  if (useHasStarted(datetime)) return <LiveStatus />;
  return (
    <View style={{ transform: [{ scale: boxShrink }] }}>
      <MatchTime UTC={datetime} />
    </View>
  );
}
