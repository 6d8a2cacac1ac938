import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createListeners, type Layout } from '../../core';
import { usePlace } from '../../ui';

export type HintTargetName = 'academyCards' | 'academyCourt' | 'trainButton';

const places = new Map<HintTargetName, Layout>();
const { notify, subscribe } = createListeners();

const setPlace = (name: HintTargetName, place?: Layout) => {
  if (place) places.set(name, place);
  else places.delete(name);
  notify();
};

interface HintTargetProps {
  name: HintTargetName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Wrap this around anything that hints for new players point at or leave bright: it measures where that is. */
export function HintTarget({ name, style, children }: HintTargetProps) {
  const { view, measure, measureAtRest } = usePlace((place) => setPlace(name, place));
  useEffect(() => () => setPlace(name), [name]);
  const follow = () => {
    measure();
    measureAtRest();
  };
  return (
    <View ref={view} style={style} onLayout={follow}>
      {children}
    </View>
  );
}

/** Undefined while it is not on the screen. */
export const useHintTarget = (name: HintTargetName) => {
  const read = () => places.get(name);
  return useSyncExternalStore(subscribe, read, read);
};
