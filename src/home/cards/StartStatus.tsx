import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useScale, useTranslation } from '../../core';
import { MatchTime } from '../../ui';
import { useHasStarted } from './useHasStarted';

/** A CSS animation, which needs no JavaScript while it runs. */
const PULSE = {
  animationName: { from: { opacity: 0.1 }, '50%': { opacity: 1 }, to: { opacity: 0.1 } },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

function LiveStatus() {
  const { text } = useScale();
  const label = useTranslation('LIVE');
  return <Animated.Text style={[text.h6, PULSE]}>{label}</Animated.Text>;
}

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
