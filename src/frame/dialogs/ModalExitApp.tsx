import { View } from 'react-native';
import { clearAllModals, createStyles, dispatch, useScale } from '../../core';
import { exitApp } from '../../platform/backButton';
import { ImageIcon, Translation } from '../../ui';
import {
  CommonModalBuredFieldBg,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
} from '../modal/StandardModal';
import { DialogButton } from '../modal/DialogButton';
import { useCloseModal } from '../modal/useCloseModal';

export function ModalExitApp() {
  const styles = useStyles();
  const { vspt } = useScale();

  const confirmExit = () => {
    dispatch(clearAllModals());
    exitApp();
  };
  const closeModal = useCloseModal();
  const look = { propStyles: styles.button, captionStyles: styles.caption };

  return (
    <CommonModalContainer>
      <CommonModalHeader title="EXIT" />
      <CommonModalBuredFieldBg>
        <ImageIcon type="EXIT_APP" height={vspt(41)} />
      </CommonModalBuredFieldBg>
      <CommonModalFooterContainer propStyles={styles.footer}>
        <Translation textStyles={styles.question}>DO YOU WANT TO EXIT HOOPVALE?</Translation>
        <View style={styles.buttons}>
          <DialogButton color="grey" {...look} onPress={confirmExit}>
            YES
          </DialogButton>
          <DialogButton {...look} onPress={closeModal}>
            NO
          </DialogButton>
        </View>
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { justifyContent: 'flex-start' },
  question: { ...text.p7, marginTop: vspt(11), marginBottom: vspt(12) },
  buttons: { width: hspt(320), flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: hspt(155) },
  caption: text.h6,
}));
