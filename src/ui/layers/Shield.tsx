import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Milliseconds between the end of a tap and a second one that belongs to it. */
const DOUBLE_TAP = 300;

/**
 * Covers what has just appeared around it, or changed its meaning (with a new `key`): a press that was meant for what was there
 * before does not count. It goes when the finger has been away for as long as it is within a double tap.
 */
export function Shield() {
  const [isUp, setIsUp] = useState(true);
  const [touches, setTouches] = useState(0);
  useEffect(() => {
    const timeout = setTimeout(() => setIsUp(false), DOUBLE_TAP);
    return () => clearTimeout(timeout);
  }, [touches]);
  const stay = () => setTouches((count) => count + 1);
  return isUp && <Cover onResponderGrant={stay} onResponderRelease={stay} />;
}

/** Takes every press on what lies around it. A phone leaves out a view that only has a place. */
export const Cover = (touched: Pick<ViewProps, 'onResponderGrant' | 'onResponderRelease'>) => (
  <View collapsable={false} onStartShouldSetResponder={() => true} {...touched} style={fixed.cover} />
);

const fixed = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 200 } });
