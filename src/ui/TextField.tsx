import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { InputBackground } from './backgrounds';

/** A text input of one line. */
export function TextField(props: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <InputBackground>
      <TextInput
        placeholderTextColor="rgba(255, 255, 255, 0.5)"
        selectionColor="white"
        autoCorrect={false}
        disableFullscreenUI
        keyboardAppearance="dark"
        {...props}
      />
    </InputBackground>
  );
}
