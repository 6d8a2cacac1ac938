import { type ReactNode, useEffect, useRef, useSyncExternalStore } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Layout } from '../../core';

export type HintTargetName = 'academyCards' | 'academyCourt' | 'trainButton';

const places = new Map<HintTargetName, Layout>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const setPlace = (name: HintTargetName, place?: Layout) => {
  if (place) places.set(name, place);
  else places.delete(name);
  listeners.forEach((listener) => listener());
};

/** By then a screen that slides in has come to rest. */
const SETTLED = 400;

export interface HintTargetProps {
  name: HintTargetName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Around what the hints of a new player point at or leave bright, wherever the screen puts it. */
export function HintTarget({ name, style, children }: HintTargetProps) {
  const view = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const measure = () =>
    view.current?.measure((_x, _y, width, height, pageX, pageY) => setPlace(name, { width, height, pageX, pageY }));

  const follow = () => {
    measure();
    clearTimeout(timer.current);
    timer.current = setTimeout(measure, SETTLED);
  };

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      setPlace(name);
    },
    [name],
  );

  return (
    <View ref={view} style={style} onLayout={follow}>
      {children}
    </View>
  );
}

/** In points of the whole window; nothing while it is not on the screen. */
export const useHintTarget = (name: HintTargetName) => {
  const read = () => places.get(name);
  return useSyncExternalStore(subscribe, read, read);
};
