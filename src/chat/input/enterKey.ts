import type { TextInputProps } from 'react-native';

/** The keyboard of a phone has a key of its own for sending. */
export const sendOnEnter = (_send: () => unknown): Pick<TextInputProps, 'onKeyPress'> => ({});
