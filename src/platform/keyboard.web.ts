import { createElement, Fragment, type PropsWithChildren, useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { onRaised } from './standIn';

export const KeyboardProvider = ({ children }: PropsWithChildren<{ preload?: boolean }>) =>
  createElement(Fragment, null, children);

/** Browsers keep the focused input visible by themselves. For trying it out, `raise('keyboard', 300)` simulates a keyboard. */
const onKeyboard = (listener: (height: number) => void) => onRaised('keyboard', (height) => listener(Number(height)));

export const useKeyboardHeight = (): SharedValue<number> => {
  const height = useSharedValue(0);
  useEffect(() => onKeyboard((covered) => height.set(withTiming(covered))), [height]);
  return height;
};

export const onKeyboardOpening = (listener: () => void) => onKeyboard((height) => height > 0 && listener());
