import type { TextInputProps } from 'react-native';

/** Enter sends; together with Shift it begins a new line. */
export const sendOnEnter = (send: () => unknown): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress: (event) => {
    const { nativeEvent } = event;
    const isEnter = nativeEvent instanceof KeyboardEvent && nativeEvent.key === 'Enter';
    if (!isEnter || nativeEvent.shiftKey || nativeEvent.isComposing) return;
    event.preventDefault();
    void send();
  },
});
