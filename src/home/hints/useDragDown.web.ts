import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';

const LEAST = 10;

const heightOf = (event: PointerEvent | TouchEvent) =>
  'changedTouches' in event ? (event.changedTouches[0]?.clientY ?? 0) : event.clientY;

/**
 * In browsers the list reports no drags, and a mouse cannot drag it: the movement of the finger, the pointer or the wheel counts.
 */
export const useDragDown = (list: RefObject<ScrollView | null>, onDrag: () => void, isAsked: boolean) => {
  const drag = useEffectEvent(onDrag);

  useEffect(() => {
    const node: unknown = list.current?.getScrollableNode();
    if (!isAsked || !(node instanceof HTMLElement)) return;
    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    let start = Infinity;
    const begin = (event: PointerEvent) => {
      start = event.clientY;
    };
    const end = (event: PointerEvent | TouchEvent) => {
      if (heightOf(event) - start > LEAST) drag();
    };
    node.addEventListener('pointerdown', begin, options);
    node.addEventListener('pointerup', end, options);
    node.addEventListener('touchend', end, options);
    node.addEventListener('wheel', ({ deltaY }) => deltaY < 0 && drag(), options);
    // A drag with the mouse would select the hint's text.
    node.addEventListener('selectstart', (event) => event.preventDefault(), { signal: listening.signal });
    return () => listening.abort();
  }, [list, isAsked]);

  return {};
};
