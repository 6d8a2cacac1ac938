import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { createStyles } from '../../core';
import { checkUserName, InputContainer, USERNAME_VALIDATION_ERRORS } from '../../profile';
import { GlowAlert, Translation } from '../../ui';
import { InputAction } from './InputAction';
import { findSavedName } from './saveName';

interface EditUsernameInputProps {
  playerUsername: string;
  setPlayerUsername: (name: string) => void;
}

function InputAlerts({ error }: { error: string }) {
  const styles = useStyles();
  if (!error) return null;
  return (
    <GlowAlert type="red">
      <Translation textStyles={styles.error} numberOfLines={1} adjustsFontSizeToFit>
        {error}
      </Translation>
    </GlowAlert>
  );
}

export function EditUsernameInput({ playerUsername, setPlayerUsername }: EditUsernameInputProps) {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [forbiddenName, setForbiddenName] = useState<string | null>(null);
  useEffect(() => {
    findSavedName().catch(() => undefined);
  }, []);
  const error = playerUsername === forbiddenName ? USERNAME_VALIDATION_ERRORS[2] : checkUserName(playerUsername);

  const leaveInput = () => {
    setIsFocused(false);
    input.current?.blur();
  };

  return (
    <View style={styles.field}>
      <InputContainer
        inputRef={input}
        playerUsername={playerUsername}
        isFocused={isFocused}
        onChangeText={(name) => setPlayerUsername(name.trimStart())}
        onFocus={() => setIsFocused(true)}
      />
      <View style={styles.alerts}>
        <InputAlerts error={error} />
      </View>
      <InputAction
        isDisabled={error !== ''}
        isFocused={isFocused}
        playerUsername={playerUsername}
        onError={() => setForbiddenName(playerUsername)}
        onLeaveInput={leaveInput}
      />
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  field: { flexShrink: 1, width: '96%', marginTop: vspt(8), marginBottom: vspt(5), alignItems: 'center' },
  // Empty or not, so that the button below does not move while the player types.
  alerts: { flexShrink: 1, width: '100%', height: vspt(47), minHeight: vspt(24), paddingTop: vspt(4) },
  error: text.p8,
}));
