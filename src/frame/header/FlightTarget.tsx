import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type LayoutKey, setAnimatedItemLayout, useAppDispatch } from '../../core';

/** By then a screen that slides in has come to rest. */
const MEASURE_DELAY = 300;

export interface FlightTargetProps {
  name: LayoutKey;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Tells the flying rewards where the counter around it stands. */
export function FlightTarget({ name, style, children }: FlightTargetProps) {
  const dispatch = useAppDispatch();
  const view = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const measureSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      view.current?.measure((_x, _y, width, height, pageX, pageY) => {
        // On a covered screen it has no size, and still stands where it stood.
        if (width > 0) dispatch(setAnimatedItemLayout({ key: name, layout: { width, height, pageX, pageY } }));
      });
    }, MEASURE_DELAY);
  };

  return (
    <View ref={view} style={style} onLayout={measureSoon}>
      {children}
    </View>
  );
}
