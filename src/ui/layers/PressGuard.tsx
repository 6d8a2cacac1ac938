import { StyleSheet, View, type ViewProps } from 'react-native';
import { usePressGuard } from './usePressGuard';

/**
 * Blocks presses on its parent when that has just appeared, or has changed its meaning (give it a new `key`), until the player
 * can have seen it. `isKnown` is for a parent that was there before and was only covered.
 */
export function PressGuard({ isKnown }: { isKnown?: boolean }) {
  const { isGuarded, notePress } = usePressGuard(isKnown);
  return isGuarded && <PressBlocker onResponderGrant={notePress} onResponderRelease={notePress} />;
}

/** Blocks all presses on its parent. Without `collapsable={false}` a phone would leave out this empty view. */
export const PressBlocker = (touched: Pick<ViewProps, 'onResponderGrant' | 'onResponderRelease'>) => (
  <View collapsable={false} onStartShouldSetResponder={() => true} {...touched} style={fixed.cover} />
);

const fixed = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 200 } });
