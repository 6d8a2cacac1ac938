import { createStyles, HomeNavigationScreens, readState, useValentinesSeasonAsset } from '../../core';
import { Dialog, DialogButton, useCloseModal, useGameNavigation } from '../../frame';
import { AndroidBackPressEventCatcher, Translation } from '../../ui';

/** Announces the end of the event and leads away from its screen. */
export function ModalTrainingsEventClosed() {
  const styles = useStyles();
  const close = useCloseModal();
  const navigation = useGameNavigation();
  const leave = () => {
    close();
    // He may have left it already, while this waited below a page.
    if (readState().navigation.screen === HomeNavigationScreens.Training) navigation.goBack();
  };
  return (
    <Dialog title="EVENT ENDED" picture={useValentinesSeasonAsset('bg_trainings_event_modal')}>
      <AndroidBackPressEventCatcher onAndroidBackPress={leave} />
      <Translation textStyles={styles.text}>Thank you for your participation!</Translation>
      <DialogButton color="grey" onPress={leave} propStyles={styles.button}>
        CLOSE
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  text: text.p7,
  button: { marginTop: vspt(14) },
}));
