import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { Dialog, DialogButton } from '../../frame';
import { ImageIcon, Translation } from '../../ui';
import { openStore } from './openStore';

interface UpdateDialogProps {
  /** Shown over the header. */
  closeButton?: ReactNode;
  /** Without it the update is required. */
  onCancel?: () => void;
}

export function UpdateDialog({ closeButton, onCancel }: UpdateDialogProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Dialog
      title="UPDATE"
      header={closeButton}
      picture="bg_blured_field"
      scene={<ImageIcon type="UPDATE" height={vspt(65)} />}
      footerStyles={styles.footer}
    >
      <Translation textStyles={styles.text} numberOfLines={2} adjustsFontSizeToFit>
        A NEW VERSION OF HOOPVALE IS AVAILABLE!
      </Translation>
      <View style={styles.buttons}>
        {onCancel && (
          <DialogButton color="grey" propStyles={styles.button} onPress={onCancel}>
            CANCEL
          </DialogButton>
        )}
        <DialogButton propStyles={styles.button} onPress={openStore}>
          UPDATE
        </DialogButton>
      </View>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { justifyContent: 'flex-start' },
  text: { ...text.p7, marginTop: vspt(12), marginBottom: vspt(10), paddingHorizontal: hspt(20), letterSpacing: -0.5 },
  buttons: { flexDirection: 'row' },
  button: { width: hspt(150), marginHorizontal: hspt(5) },
}));
