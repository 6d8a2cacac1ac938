import { View } from 'react-native';
import { closeAllPages, createStyles, dispatch, useScale } from '../../core';
import { exitApp } from '../../platform/backButton';
import { ImageIcon, Translation } from '../../ui';
import { Dialog } from '../modal/Dialog';
import { DialogButton } from '../modal/DialogButton';
import { useCloseModal } from '../modal/useCloseModal';

export function ModalExitApp() {
  const styles = useStyles();
  const { vspt } = useScale();

  const confirmExit = () => {
    dispatch(closeAllPages());
    exitApp();
  };
  const closeModal = useCloseModal();
  const look = { propStyles: styles.button, captionStyles: styles.caption };

  return (
    <Dialog
      title="EXIT"
      picture="bg_blured_field"
      scene={<ImageIcon type="EXIT_APP" height={vspt(41)} />}
      footerStyles={styles.footer}
    >
      <Translation textStyles={styles.question}>DO YOU WANT TO EXIT HOOPVALE?</Translation>
      <View style={styles.buttons}>
        <DialogButton color="grey" {...look} onPress={confirmExit}>
          YES
        </DialogButton>
        <DialogButton {...look} onPress={closeModal}>
          NO
        </DialogButton>
      </View>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { justifyContent: 'flex-start' },
  question: { ...text.p7, marginTop: vspt(11), marginBottom: vspt(12) },
  buttons: { width: hspt(320), flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: hspt(155) },
  caption: text.h6,
}));
