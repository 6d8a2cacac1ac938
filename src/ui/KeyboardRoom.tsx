import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { onKeyboardOpening, useKeyboardHeight } from '../platform/keyboard';
import { Covered } from './layers';
import { measureInWindow } from './measure';

interface KeyboardRoomProps {
  /** Moves the content up; by default it shrinks instead, which suits a list above a text field. */
  movesUp?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content above the keyboard. */
export function KeyboardRoom({ movesUp = false, style, children }: KeyboardRoomProps) {
  const isBehind = use(Covered);
  const view = useRef<View>(null);
  const { height: windowHeight } = useSafeAreaFrame();
  const keyboard = useKeyboardHeight();
  const below = useSharedValue(Infinity);
  const covered = useDerivedValue(() => Math.max(0, keyboard.get() - below.get()));

  const measure = () => {
    // A covered page does not move for the keyboard of the one in front.
    if (isBehind) below.set(Infinity);
    if (isBehind || !view.current) return;
    measureInWindow(view.current, ({ pageY, height }) => {
      // The keyboard stays open from one field to the next.
      const lifted = movesUp ? covered.get() : 0;
      below.set(Math.max(0, windowHeight - pageY - height - lifted));
    });
  };
  const measureAnew = useEffectEvent(measure);
  useEffect(() => onKeyboardOpening(() => measureAnew()), []);

  const room = useAnimatedStyle(() =>
    movesUp ? { transform: [{ translateY: -covered.get() }] } : { paddingBottom: covered.get() },
  );
  // Measured at the touch that opens the keyboard, so that the content moves along with it from the start.
  return (
    <Animated.View ref={view} onTouchStart={measure} style={[style, room]}>
      {children}
    </Animated.View>
  );
}
