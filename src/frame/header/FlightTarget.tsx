import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { dispatch, type LayoutKey, setAnimatedItemLayout, shownEnergy, shownGold, useAppSelector } from '../../core';
import type { RootState } from '../../store';
import { usePlace } from '../../ui';

/** The counters stand where they are as long as none has another digit. */
const digitsShown = (state: RootState) => `${shownEnergy(state)} ${shownGold(state)}`.replace(/\d/g, '0');

interface FlightTargetProps {
  name: LayoutKey;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Tells the flying rewards where the counter around it stands. */
export function FlightTarget({ name, style, children }: FlightTargetProps) {
  const { view, measureAtRest } = usePlace((layout) => dispatch(setAnimatedItemLayout({ key: name, layout })));
  const digits = useAppSelector(digitsShown);
  // A counter moves when its neighbour's number grows, and no layout tells of that.
  const follow = useEffectEvent(() => measureAtRest());
  useEffect(() => follow(), [digits]);
  return (
    <View ref={view} style={style} onLayout={() => measureAtRest()}>
      {children}
    </View>
  );
}
