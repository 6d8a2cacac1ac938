import { createStyles, dispatch, useAppSelector, useScale } from '../../core';
import { Dialog, DialogButton, ModalError } from '../../frame';
import { ImageIcon, Translation } from '../../ui';
import { setAuthAbuseAlert, setAuthErrorMessage } from '../authScreen.slice';
import { DialogLayer } from '../gates/DialogLayer';

export function AuthScreenErrorModal() {
  const error = useAppSelector(({ authScreen }) => authScreen.errorMessage);
  if (!error) return null;
  return (
    <DialogLayer>
      <ModalError message={error} onClose={() => dispatch(setAuthErrorMessage(null))} />
    </DialogLayer>
  );
}

/** The device belongs to another account. */
export function AbuseAlertModal() {
  const styles = useStyles();
  const { vspt } = useScale();
  const isShown = useAppSelector(({ authScreen }) => authScreen.abuseAlert);
  if (!isShown) return null;
  return (
    <DialogLayer>
      <Dialog
        title="REGISTRATION OR LOGIN FAILED"
        mood="warning"
        picture="bg_blured_field"
        scene={<ImageIcon type="BROKEN_BALL" height={vspt(48)} />}
      >
        <Translation textStyles={styles.text}>
          We detected a suspicious activity on this device. Please log in with your main account.
        </Translation>
        <DialogButton captionStyles={styles.caption} onPress={() => dispatch(setAuthAbuseAlert(false))}>
          OK
        </DialogButton>
      </Dialog>
    </DialogLayer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  text: { ...text.p7, marginBottom: vspt(13), paddingHorizontal: hspt(10) },
  caption: text.h6,
}));
