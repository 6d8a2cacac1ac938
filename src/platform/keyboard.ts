import { KeyboardEvents, KeyboardProvider, useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

/** Wraps the whole game; `useKeyboardHeight` depends on it. */
export { KeyboardProvider };

/** The height that the keyboard covers, also while it moves. */
export const useKeyboardHeight = (): SharedValue<number> => {
  const { height } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -height.get());
};

export const onKeyboardOpening = (listener: () => void) => {
  const subscription = KeyboardEvents.addListener('keyboardWillShow', listener);
  return () => subscription.remove();
};
