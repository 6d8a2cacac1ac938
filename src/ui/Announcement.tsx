import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, Text, type View } from 'react-native';

const announce = (text: string) => {
  if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
};

/** Announces a text to screen readers. Mount it early with an empty text: only changes are read out. */
export function Announcement({ text }: { text: string }) {
  useEffect(() => announce(text), [text]);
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
 * role, where a live region would have some say it twice; Android by its live region; iPhones have to be told. `change`: with
 * another value its text is read out again.
 */
export const useReadOut = (change?: unknown) => {
  const ref = useRef<View>(null);
  useEffect(() => announce(ref.current ? textsIn(ref.current) : ''), [change]);
  return {
    ref,
    accessibilityRole: 'alert',
    accessibilityLiveRegion: Platform.OS === 'android' ? 'polite' : undefined,
  } as const;
};

const fixed = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
