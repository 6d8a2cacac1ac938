import { KeyboardEvents, KeyboardProvider, useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

/** Stands around the whole game, which hears of the keyboard through it. */
export { KeyboardProvider };

/** How much of the window the keyboard covers, at each moment of its way. */
export const useKeyboardHeight = (): SharedValue<number> => {
  const { height } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -height.get());
};

export const onKeyboardOpening = (listener: () => void) => {
  const subscription = KeyboardEvents.addListener('keyboardWillShow', listener);
  return () => subscription.remove();
};
