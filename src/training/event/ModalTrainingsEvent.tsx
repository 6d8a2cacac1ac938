import { createStyles, ModalTypes, openModal, useAppSelector, useValentinesSeasonAsset } from '../../core';
import { CloseModalButton, Dialog, useCloseModal, useGameNavigation } from '../../frame';
import { Button } from '../../ui';
import { TrainingsEventInfo } from './TrainingsEventInfo';

/** Explains the event, and leads to its prize or to the open session. */
export function ModalTrainingsEvent() {
  const styles = useStyles();
  const navigation = useGameNavigation();
  const trainings = useAppSelector(({ homeScreen }) => homeScreen.trainings);
  const prize = trainings.find(({ finished, hasReward }) => finished && hasReward);
  const open = trainings.find(({ finished }) => !finished);
  const close = useCloseModal();

  return (
    <Dialog
      title="MULTIPLE SESSIONS"
      header={<CloseModalButton onPress={close} />}
      picture={useValentinesSeasonAsset('bg_trainings_event_modal')}
      footerStyles={styles.footer}
    >
      <TrainingsEventInfo />
      <Button
        color={prize ? 'green' : 'orange'}
        onPress={() => {
          close();
          if (prize) openModal({ type: ModalTypes.TrainingRewards, data: { training: prize } });
          else if (open) navigation.navigate('Training', { trainingId: open.id });
        }}
        propStyles={styles.button}
      >
        {prize ? 'COLLECT' : 'TRAIN NOW'}
      </Button>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  footer: { height: 'auto', justifyContent: 'flex-start', paddingVertical: vspt(5) },
  button: { width: 'auto', minWidth: hspt(160), height: vspt(23), marginTop: vspt(6) },
}));
