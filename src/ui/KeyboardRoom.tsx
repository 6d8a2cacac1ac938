import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { onKeyboardOpening, useKeyboardHeight } from '../platform/keyboard';
import { measureInWindow } from './place';

interface KeyboardRoomProps {
  /** The content keeps its form and moves up; without it the content gets shorter, as a list over a text field should. */
  movesUp?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Its lower edge stands on the keyboard as soon as that would cover it. */
export function KeyboardRoom({ movesUp = false, style, children }: KeyboardRoomProps) {
  const view = useRef<View>(null);
  const { height: windowHeight } = useSafeAreaFrame();
  const keyboard = useKeyboardHeight();
  const below = useSharedValue(Infinity);
  const covered = useDerivedValue(() => Math.max(0, keyboard.get() - below.get()));

  const measure = () => {
    if (!view.current) return;
    measureInWindow(view.current, ({ pageY, height }) => {
      // From one field to the next the keyboard stays open.
      const lifted = movesUp ? covered.get() : 0;
      below.set(Math.max(0, windowHeight - pageY - height - lifted));
    });
  };
  const measureAnew = useEffectEvent(measure);
  useEffect(() => onKeyboardOpening(() => measureAnew()), []);

  const room = useAnimatedStyle(() =>
    movesUp ? { transform: [{ translateY: -covered.get() }] } : { paddingBottom: covered.get() },
  );
  // The finger that opens the keyboard is there before it, so the room grows along with the keyboard's first move.
  return (
    <Animated.View ref={view} onTouchStart={measure} style={[style, room]}>
      {children}
    </Animated.View>
  );
}
