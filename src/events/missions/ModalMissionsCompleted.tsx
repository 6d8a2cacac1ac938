import { createStyles, markEventRead } from '../../core';
import { Dialog, DialogButton, onStage, useCloseModal } from '../../frame';
import { Translation } from '../../ui';

/** Tells the player that he has completed all missions of the season and takes part in the raffle. */
export function ModalMissionsCompleted({ id }: { id: number }) {
  const styles = useStyles();
  const close = useCloseModal();
  const leave = () => {
    // If this fails, the next account answer includes the event again.
    void markEventRead(id);
    close();
  };
  return (
    <Dialog
      title="CONGRATULATIONS"
      mood="reward"
      {...onStage({ stage: 'blue', team: 'heroes_victory' })}
      header={
        <Translation textContainer textStyles={styles.text}>
          {'You completed all the <b>MISSIONS</b>'}
        </Translation>
      }
      picture="bg_missions_completed"
    >
      <Translation textContainer textStyles={styles.text}>
        {
          "You're in for the raffle draw!#newLine#The draw will take place on 1st of July and results will be posted on the official Facebook page."
        }
      </Translation>
      <DialogButton onPress={leave} propStyles={styles.button}>
        OK
      </DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  text: { ...text.p8, marginHorizontal: hspt(20), textAlign: 'center' },
  button: { marginTop: vspt(6) },
}));
