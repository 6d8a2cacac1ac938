import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import type { Ref } from 'react';
import { useOneAtATime, useTranslation } from '../core';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress?: () => unknown;
  /** For what holds no text; translated. */
  label?: string;
  /** Something new is behind it, which others see by a mark. */
  hasNews?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

// The browser would wait 50 ms before it shows the press.
const immediately = Platform.OS === 'web' ? { delayPressIn: 0 } : null;

/** A browser knows no long press of a key. */
const isByKey = ({ nativeEvent }: GestureResponderEvent) =>
  Platform.OS === 'web' && 'detail' in nativeEvent && nativeEvent.detail === 0;

export function Touchable({ onPress, label, hasNews = false, activeOpacity = 0.8, style, ...props }: TouchableProps) {
  const press = useOneAtATime(onPress);
  const pressLong = (event: GestureResponderEvent) => isByKey(event) && props.onLongPress?.(event);
  const name = useTranslation(label ?? '');
  const news = useTranslation('New');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={(hasNews ? `${name}, ${news}` : name) || undefined}
      {...immediately}
      {...props}
      onPress={onPress ? press : pressLong}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}
