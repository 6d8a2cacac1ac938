import type { TextInputProps } from 'react-native';

/** Phone keyboards have a key for sending. */
export const sendOnEnter = (_send: () => unknown): Pick<TextInputProps, 'onKeyPress'> => ({});
