import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { dispatch, type LayoutKey, setAnimatedItemLayout, shownEnergy, shownGold, useAppSelector } from '../../core';
import type { RootState } from '../../store';
import { usePlace } from '../../ui';

/** The counters' positions depend on the number of digits. */
const digitsShown = (state: RootState) => `${shownEnergy(state)} ${shownGold(state)}`.replace(/\d/g, '0');

interface FlightTargetProps {
  name: LayoutKey;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Measures the counter around it, as the target of flying rewards. */
export function FlightTarget({ name, style, children }: FlightTargetProps) {
  const { view, measureAtRest } = usePlace((layout) => dispatch(setAnimatedItemLayout({ key: name, layout })));
  const digits = useAppSelector(digitsShown);
  // A counter moves when its neighbour grows, which causes no `onLayout`.
  const follow = useEffectEvent(() => measureAtRest());
  useEffect(() => follow(), [digits]);
  return (
    <View ref={view} style={style} onLayout={() => measureAtRest()}>
      {children}
    </View>
  );
}
