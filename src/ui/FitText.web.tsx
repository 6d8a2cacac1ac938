import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FitTextProps } from './FitText';

export type { FitTextProps };

const SMALLEST = 0.4;

/** The share of its size at which the text would fit. */
const roomIn = (node: HTMLElement, fontSize: number) => {
  const width = node.clientWidth / node.scrollWidth;
  // Letters may rise a little above their line; only a missing line counts.
  const isTooHigh = node.scrollHeight - node.clientHeight > fontSize / 2;
  return isTooHigh ? Math.min(width, Math.sqrt(node.clientHeight / node.scrollHeight)) : width;
};

/** Shrinks the font in place: the browser leaves it to the page. */
const fit = (node: HTMLElement, fontSize: number) => {
  let size = fontSize;
  node.style.fontSize = `${size}px`;
  while (size > fontSize * SMALLEST) {
    const room = roomIn(node, size);
    // What fits may still exceed its box by a fraction of a pixel, for which the browser would cut a whole letter.
    node.style.textOverflow = room < 1 ? 'ellipsis' : 'clip';
    if (!(room < 1)) return;
    size = Math.max(fontSize * SMALLEST, size * Math.min(0.98, room));
    node.style.fontSize = `${size}px`;
  }
};

const fitters = new Map<Element, () => void>();

const resizes = new ResizeObserver((entries) => {
  for (const { target } of entries) fitters.get(target)?.();
});

export function FitText({ numberOfLines = 1, style, ...props }: FitTextProps) {
  const text = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const node: unknown = text.current;
    if (node instanceof HTMLElement) fit(node, fontSize);
  });

  useEffect(() => {
    const node: unknown = text.current;
    const parent = node instanceof HTMLElement && node.parentElement;
    if (!parent) return;
    const refit = () => fit(node, fontSize);
    fitters.set(parent, refit);
    resizes.observe(parent);
    return () => {
      resizes.unobserve(parent);
      fitters.delete(parent);
    };
  }, [fontSize]);

  return <Text ref={text} numberOfLines={numberOfLines} style={style} {...props} />;
}
