import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import {
  CommonModalBuredFieldBg,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  DialogButton,
} from '../../frame';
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
    <CommonModalContainer>
      <CommonModalHeader title="UPDATE">{closeButton}</CommonModalHeader>
      <CommonModalBuredFieldBg>
        <ImageIcon type="UPDATE" height={vspt(65)} />
      </CommonModalBuredFieldBg>
      <CommonModalFooterContainer propStyles={styles.footer}>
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
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { justifyContent: 'flex-start' },
  text: { ...text.p7, marginTop: vspt(12), marginBottom: vspt(10), paddingHorizontal: hspt(20), letterSpacing: -0.5 },
  buttons: { flexDirection: 'row' },
  button: { width: hspt(150), marginHorizontal: hspt(5) },
}));
