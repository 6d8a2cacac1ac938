import { useEffect, useRef, useState } from 'react';
import { Platform, Text, TextInput, View } from 'react-native';
import { createStyles, fonts, useAppDispatch, useTranslation } from '../../core';
import type { Player } from '../../protocol';
import { useChat, useChatKind } from '../chatKinds';
import { sendOnEnter } from './enterKey';
import { applyEdit, insertMention, keywordAt, piecesOf, plainText } from './mentions';
import { MentionSuggestions } from './MentionSuggestions';

/** Characters that the server takes, with the marks of the mentions. */
const LONGEST = 500;

/** A browser's field shows one style only. */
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

export interface MentionFieldProps {
  onSubmit: () => unknown;
}

/** Where a message is written; "@" offers the players of the team. */
export function MentionField({ onSubmit }: MentionFieldProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { actions } = useChatKind();
  const field = useRef<TextInput>(null);
  const text = useChat(({ inputText }) => inputText);
  const isLocked = useChat(({ sending }) => sending !== null);
  const placeholder = useTranslation('Write your message...');
  const [caret, setCaret] = useState(0);
  const [nextCaret, setNextCaret] = useState<number>();

  useEffect(() => {
    // A phone's field that is given pieces does not notice by itself that there are none any more.
    if (!text) field.current?.clear();
  }, [text]);

  const write = (next: string) => {
    if (!isLocked && next.length <= LONGEST) dispatch(actions.setChatInputText(next));
  };

  const mention = (player: Player) => {
    const inserted = insertMention(text, caret, player);
    write(inserted.text);
    setNextCaret(inserted.caret);
    field.current?.focus();
  };

  return (
    <View>
      <MentionSuggestions keyword={isLocked ? undefined : keywordAt(text, caret)} onSuggestionPress={mention} />
      <TextInput
        ref={field}
        {...shownText(text)}
        {...sendOnEnter(onSubmit)}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor="rgba(255, 255, 255, 0.5)"
        selectionColor="white"
        editable={!isLocked}
        multiline
        maxLength={LONGEST - text.length + plainText(text).length}
        autoCorrect={false}
        keyboardAppearance="dark"
        disableFullscreenUI
        allowFontScaling={false}
        returnKeyType="send"
        enablesReturnKeyAutomatically
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
        onChangeText={(edited) => write(applyEdit(text, edited))}
        selection={nextCaret === undefined ? undefined : { start: nextCaret, end: nextCaret }}
        onSelectionChange={({ nativeEvent }) => {
          setCaret(nativeEvent.selection.end);
          setNextCaret(undefined);
        }}
        style={[styles.field, isLocked && styles.locked]}
      />
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  field: {
    ...text.p7small,
    width: '100%',
    minHeight: vspt(18),
    maxHeight: vspt(36),
    paddingVertical: vspt(5.5),
    textAlign: 'left',
    textAlignVertical: 'center',
  },
  locked: { color: 'rgba(255, 255, 255, 0.5)' },
}));
