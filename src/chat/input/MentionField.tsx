import { useEffect } from 'react';
import { Platform, Text } from 'react-native';
import { createStyles, fonts, useTranslation } from '../../core';
import { PlainTextField } from '../../ui';
import { sendOnEnter } from './enterKey';
import { applyEdit, piecesOf, plainText } from './mentions';
import { type Draft, LONGEST } from './useDraft';

/** Browsers cannot style parts of an input's text, so there it gets plain text. */
const shownText = (text: string) =>
  Platform.OS === 'web'
    ? { value: plainText(text) }
    : {
        children: (
          <Text>
            {piecesOf(text).map(({ shown, isMention }, index) => (
              <Text key={index} style={isMention && { fontFamily: fonts.mainFFB }}>
                {shown}
              </Text>
            ))}
          </Text>
        ),
      };

interface MentionFieldProps {
  draft: Draft;
  onSubmit: () => unknown;
}

/** The input for a message. */
export function MentionField({ draft, onSubmit }: MentionFieldProps) {
  const styles = useStyles();
  const { field, text, isLocked, write, caretProps } = draft;
  const placeholder = useTranslation('Write your message...');

  useEffect(() => {
    // On phones an input with styled children does not clear itself when they are removed.
    if (!text) field.current?.clear();
  }, [field, text]);

  return (
    <PlainTextField
      ref={field}
      {...shownText(text)}
      {...sendOnEnter(onSubmit)}
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      multiline
      // While a message is being sent, nothing can be added. The input stays editable, or Android would close the keyboard.
      maxLength={plainText(text).length + (isLocked ? 0 : LONGEST - text.length)}
      returnKeyType="send"
      enablesReturnKeyAutomatically
      submitBehavior="submit"
      onSubmitEditing={onSubmit}
      onChangeText={(edited) => write(applyEdit(text, edited))}
      {...caretProps}
      style={[styles.field, isLocked && styles.locked]}
    />
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  field: {
    ...text.p7small,
    width: '100%',
    minHeight: vspt(18),
    maxHeight: vspt(36),
    paddingVertical: vspt(5.5),
    paddingHorizontal: hspt(6),
    textAlign: 'left',
    textAlignVertical: 'center',
  },
  locked: { color: 'rgba(255, 255, 255, 0.5)' },
}));
