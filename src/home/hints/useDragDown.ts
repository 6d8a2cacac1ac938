import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Calls `onDrag` after a drag that moved the list towards its top, or ended there. */
export const useDragDown = (_list: RefObject<ScrollView | null>, onDrag: () => void, isAsked: boolean) => {
  const last = useRef({ offset: 0, change: 0 });
  if (!isAsked) return {};
  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      const offset = nativeEvent.contentOffset.y;
      last.current = { offset, change: offset - last.current.offset };
    },
    onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => {
      if (last.current.change < 0 || nativeEvent.contentOffset.y <= 0) onDrag();
    },
  };
};
