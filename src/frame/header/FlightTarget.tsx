import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type LayoutKey, setAnimatedItemLayout, useAppDispatch, useAppSelector } from '../../core';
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
  const account = useAppSelector(({ userAccount }) => userAccount);
  // A counter moves when its neighbour's number grows, and no layout tells of that.
  const follow = useEffectEvent(() => measureAtRest());
  useEffect(() => follow(), [account]);
  return (
    <View ref={view} style={style} onLayout={() => measureAtRest()}>
      {children}
    </View>
  );
}
