import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, useScale, useTranslation } from '../../core';
import { MatchTime } from '../../ui';
import { useHasStarted } from './useHasStarted';

/** A CSS animation, which needs no JavaScript while it runs. */
const PULSE = {
  animationName: { from: { opacity: 0.1 }, '50%': { opacity: 1 }, to: { opacity: 0.1 } },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** The word lights up and goes out like a lamp. */
function LiveStatus() {
  const styles = useStyles();
  return <Animated.Text style={[styles.live, PULSE]}>{useTranslation('LIVE')}</Animated.Text>;
}

const useStyles = createStyles(({ text }) => ({ live: text.h6 }));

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
