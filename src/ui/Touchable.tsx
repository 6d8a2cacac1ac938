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
  /** For one of several things to choose from. */
  isChosen?: boolean;
  /** It holds a button that leads on as well: the keyboard and a screen reader find that one alone. */
  isGround?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

// The browser would wait 50 ms before it shows the press.
const immediately = Platform.OS === 'web' ? { delayPressIn: 0 } : null;

/** Phones know a chosen button as a selected one, browsers as a pressed one. */
const choice = (isChosen?: boolean) =>
  isChosen === undefined ? null : { 'aria-pressed': isChosen, accessibilityState: { selected: isChosen } };

const GROUND = { accessible: false, accessibilityRole: undefined, tabIndex: -1 } as const;

/** A browser knows no long press of a key. */
const isByKey = ({ nativeEvent }: GestureResponderEvent) =>
  Platform.OS === 'web' && 'detail' in nativeEvent && nativeEvent.detail === 0;

export function Touchable({
  onPress,
  label,
  hasNews = false,
  isChosen,
  isGround = false,
  activeOpacity = 0.8,
  style,
  ...props
}: TouchableProps) {
  const press = useOneAtATime(onPress);
  const pressLong = (event: GestureResponderEvent) => isByKey(event) && props.onLongPress?.(event);
  const name = useTranslation(label ?? '');
  const news = useTranslation('New');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={(hasNews ? `${name}, ${news}` : name) || undefined}
      {...immediately}
      {...choice(isChosen)}
      {...(isGround && GROUND)}
      {...props}
      onPress={onPress ? press : pressLong}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}
