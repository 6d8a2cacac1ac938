import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, Text, type View } from 'react-native';

const announce = (text: string) => {
  if (text) AccessibilityInfo.announceForAccessibility(text);
};

/** Announces a text to screen readers. Mount it early with an empty text: only changes are read out. */
export function SpokenText({ text }: { text: string }) {
  useEffect(() => {
    if (Platform.OS === 'ios') announce(text);
  }, [text]);
  return (
    <Text accessibilityLiveRegion="polite" style={fixed.unseen}>
      {text}
    </Text>
  );
}

type TextNode = Pick<View, 'textContent'> & { childNodes: Iterable<TextNode> };

/** All texts of a view. Its own `textContent` would not separate them. */
const textsIn = (node: TextNode): string =>
  [...node.childNodes].map(textsIn).filter(Boolean).join(' ') || node.textContent;

/**
 * For a view that appears while the player is elsewhere, such as an explanation: screen readers read it out. Browsers do so by its
 * role, phones have to be told. As a live region, Android would read all of it again with each second of a countdown in it.
 * `change`: with another value its text is read out again.
 */
export const useReadOut = (change?: unknown) => {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web' && ref.current) announce(textsIn(ref.current));
  }, [change]);
  return { ref, accessibilityRole: 'alert' } as const;
};

const fixed = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
