import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Milliseconds in which a second tap may follow the first. */
const DOUBLE_TAP = 300;

/**
 * Covers what has just appeared around it, or changed its meaning (with a new `key`): a press that was meant for what was there
 * before does not count. It goes when the finger has rested for as long as a double tap lasts.
 */
export function Shield() {
  const [isUp, setIsUp] = useState(true);
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    const timeout = setTimeout(() => setIsUp(false), DOUBLE_TAP);
    return () => clearTimeout(timeout);
  }, [taps]);
  const takePress = () => {
    setTaps((count) => count + 1);
    return true;
  };
  return isUp && <Cover onStartShouldSetResponder={takePress} />;
}

/** Takes every press on what lies around it. A phone leaves out a view that only has a place. */
export const Cover = ({ onStartShouldSetResponder = () => true }: Pick<ViewProps, 'onStartShouldSetResponder'>) => (
  <View collapsable={false} onStartShouldSetResponder={onStartShouldSetResponder} style={fixed.cover} />
);

const fixed = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 200 } });
