import { createStyles, useScale } from '../../core';
import { AndroidBackPressEventCatcher, ImageIcon, Translation } from '../../ui';
import { Dialog } from '../modal/Dialog';
import { DialogButton } from '../modal/DialogButton';
import { useCloseModal } from '../modal/useCloseModal';

interface ModalErrorProps {
  /** Translated if there is a translation. */
  message?: string;
  /** For a dialog outside the modal queue. */
  onClose?: () => void;
}

export function ModalError({ message, onClose }: ModalErrorProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const closeOwn = useCloseModal();
  const close = onClose ?? closeOwn;
  return (
    <Dialog
      title="ERROR"
      mood="warning"
      picture="bg_blured_field"
      scene={<ImageIcon type="BROKEN_BALL" height={vspt(48)} />}
      footerStyles={styles.footer}
    >
      <AndroidBackPressEventCatcher onAndroidBackPress={close} />
      {!!message && <Translation textStyles={styles.message}>{message}</Translation>}
      <DialogButton onPress={close} captionStyles={styles.caption}>
        OK
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  // What a server has to say may take several lines.
  footer: { height: 'auto', minHeight: vspt(68), paddingVertical: vspt(8) },
  message: { ...text.p7, marginBottom: vspt(13), paddingHorizontal: hspt(10) },
  caption: text.h6,
}));
