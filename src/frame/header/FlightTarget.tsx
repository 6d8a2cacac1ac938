import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { dispatch, type LayoutKey, setAnimatedItemLayout, shownDigits, useAppSelector } from '../../core';
import { useMeasuredView } from '../../ui';

interface FlightTargetProps {
  name: LayoutKey;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Measures the counter around it, as the target of flying rewards. */
export function FlightTarget({ name, style, children }: FlightTargetProps) {
  const { view, measureAtRest } = useMeasuredView((layout) => dispatch(setAnimatedItemLayout({ key: name, layout })));
  const digits = useAppSelector(shownDigits);
  // A counter moves when its neighbour has another number of digits, which causes no `onLayout`.
  const follow = useEffectEvent(() => measureAtRest());
  useEffect(() => follow(), [digits]);
  return (
    <View ref={view} style={style} onLayout={() => measureAtRest()}>
      {children}
    </View>
  );
}
