import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createListeners, type Layout } from '../../core';
import { useMeasuredView } from '../../ui';

export type HintTargetName = 'academyCards' | 'academyCourt' | 'trainButton';

const layouts = new Map<HintTargetName, Layout>();
const { notify, subscribe } = createListeners();

const setLayout = (name: HintTargetName, layout?: Layout) => {
  if (layout) layouts.set(name, layout);
  else layouts.delete(name);
  notify();
};

interface HintTargetProps {
  name: HintTargetName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Wrap this around anything that hints for new players point at or leave bright: it measures where that is. */
export function HintTarget({ name, style, children }: HintTargetProps) {
  const { view, measure, measureAtRest } = useMeasuredView((layout) => setLayout(name, layout));
  useEffect(() => () => setLayout(name), [name]);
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
  const read = () => layouts.get(name);
  return useSyncExternalStore(subscribe, read, read);
};
