import { View } from 'react-native';
import { createStyles } from '../../core';
import { TextField, Translation } from '../../ui';
import { TEAM_NAME_MAX_LENGTH } from './teamName';

interface TeamNameFieldProps {
  name: string;
  onChange: (name: string) => void;
  isEditingDisabled?: boolean;
}

/** The input for a team's name, which never begins with a space. */
export function TeamNameField({ name, onChange, isEditingDisabled = false }: TeamNameFieldProps) {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <Translation textStyles={styles.title}>TEAM NAME</Translation>
      <TextField
        value={name}
        onChangeText={(text) => onChange(text.trimStart())}
        editable={!isEditingDisabled}
        accessibilityLabel="TEAM NAME"
        placeholder="Enter name..."
        maxLength={TEAM_NAME_MAX_LENGTH}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        style={[styles.input, isEditingDisabled && styles.locked]}
      />
    </View>
  );
}

const useStyles = createStyles(({ hspt, text, vspt }) => ({
  field: { width: '100%', height: vspt(29) },
  title: { ...text.p8, marginBottom: vspt(2), textAlign: 'left' },
  input: { ...text.p7, width: '100%', height: '100%', paddingHorizontal: hspt(12) },
  locked: { opacity: 0.5 },
}));
