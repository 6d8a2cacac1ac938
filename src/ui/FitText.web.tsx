import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FitTextProps } from './FitText';

export type { FitTextProps };

const SMALLEST = 0.4;

const roomIn = (node: HTMLElement, numberOfLines: number) => {
  const width = node.clientWidth / node.scrollWidth;
  // A line's height says nothing about whether it fits: letters may rise above it.
  return numberOfLines === 1 ? width : Math.min(width, node.clientHeight / node.scrollHeight);
};

/** Shrinks the font in place: the browser leaves it to the page. */
const fit = (node: HTMLElement, fontSize: number, numberOfLines: number) => {
  let size = fontSize;
  node.style.fontSize = `${size}px`;
  while (size > fontSize * SMALLEST) {
    const room = roomIn(node, numberOfLines);
    // What fits may still exceed its box by a fraction of a pixel, for which the browser would cut a whole letter.
    node.style.textOverflow = room < 1 ? 'ellipsis' : 'clip';
    if (!(room < 1)) return;
    size = Math.max(fontSize * SMALLEST, size * Math.min(0.98, numberOfLines === 1 ? room : Math.sqrt(room)));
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
    if (node instanceof HTMLElement) fit(node, fontSize, numberOfLines);
  });

  useEffect(() => {
    const node: unknown = text.current;
    const parent = node instanceof HTMLElement && node.parentElement;
    if (!parent) return;
    const refit = () => fit(node, fontSize, numberOfLines);
    fitters.set(parent, refit);
    resizes.observe(parent);
    return () => {
      resizes.unobserve(parent);
      fitters.delete(parent);
    };
  }, [fontSize, numberOfLines]);

  return <Text ref={text} numberOfLines={numberOfLines} style={style} {...props} />;
}
