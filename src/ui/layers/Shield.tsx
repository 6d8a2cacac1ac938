import { StyleSheet, View, type ViewProps } from 'react-native';
import { useArrival } from './useArrival';

/**
 * Covers what has just appeared around it, or changed its meaning (with a new `key`), until a press can be meant for it. What was
 * there before, and only lay behind something, `isKnown`.
 */
export function Shield({ isKnown }: { isKnown?: boolean }) {
  const { isArriving, notePress } = useArrival(isKnown);
  return isArriving && <Cover onResponderGrant={notePress} onResponderRelease={notePress} />;
}

/** Takes every press on what lies around it. A phone leaves out a view that only has a place. */
export const Cover = (touched: Pick<ViewProps, 'onResponderGrant' | 'onResponderRelease'>) => (
  <View collapsable={false} onStartShouldSetResponder={() => true} {...touched} style={fixed.cover} />
);

const fixed = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 200 } });
