import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type LayoutKey, setAnimatedItemLayout, useAppDispatch } from '../../core';
import { usePlace } from '../../ui';

export interface FlightTargetProps {
  name: LayoutKey;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Tells the flying rewards where the counter around it stands. */
export function FlightTarget({ name, style, children }: FlightTargetProps) {
  const dispatch = useAppDispatch();
  const { view, measureAtRest } = usePlace((layout) => dispatch(setAnimatedItemLayout({ key: name, layout })));
  return (
    <View ref={view} style={style} onLayout={() => measureAtRest()}>
      {children}
    </View>
  );
}
