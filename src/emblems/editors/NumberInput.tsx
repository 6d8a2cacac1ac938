import { View } from 'react-native';
import { createStyles, useTranslation } from '../../core';
import { GlowAlert, TextField, Translation } from '../../ui';
import { updateShirtEditorItems } from '../shirtEditorModal.slice';
import type { Editing } from './shirtOptions';

export function NumberInput({ editor, edit }: Editing) {
  const styles = useStyles();
  const label = useTranslation('YOUR NUMBER');
  const { shirtNumber } = editor.shirt;
  return (
    <>
      <View style={styles.box}>
        <TextField
          accessibilityLabel={label}
          value={shirtNumber}
          onChangeText={(text) => edit(updateShirtEditorItems({ shirtNumber: text.replace(/[^0-9]/g, '') }))}
          maxLength={2}
          inputMode="numeric"
          returnKeyType="done"
          style={styles.input}
        />
      </View>
      {!shirtNumber && (
        <GlowAlert propStyles={styles.alert}>
          <Translation textStyles={styles.rule} numberOfLines={2} adjustsFontSizeToFit>
            Any combination of two digits (00-99), or any single digit (0-9) are valid jersey numbers
          </Translation>
        </GlowAlert>
      )}
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  box: { width: '86%', height: vspt(18), alignSelf: 'center' },
  input: { ...text.h6, width: '100%', height: '100%', padding: 0, textAlign: 'center' },
  alert: { marginTop: vspt(3), marginHorizontal: hspt(6) },
  rule: { ...text.p8small, textAlign: 'left' },
}));
