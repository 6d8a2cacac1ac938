import { createStyles, dispatch, ModalTypes, openModal } from '../../core';
import { ConfettiAnimation, Dialog, DialogButton, onStage, useCloseModal } from '../../frame';
import { CUP_TYPE } from '../../protocol';
import { Picture, Translation } from '../../ui';
import { setMvpActiveTab } from '../mvpModal.slice';

/** Tells the player that he has qualified for the MVP rankings. */
export function ModalMVPRankingsQualified() {
  const styles = useStyles();
  const close = useCloseModal();
  const view = () => {
    dispatch(setMvpActiveTab('RANKINGS'));
    openModal({ type: ModalTypes.Mvp });
    close();
  };
  return (
    <>
      <Dialog
        {...onStage({ stage: 'mvp' })}
        title="MVP RANKING"
        mood="reward"
        picture="bg_mvp_ranking_rewards"
        scene={<Picture name="bg_trophy_ranking_qualified" style={styles.trophy} />}
        footerStyles={styles.footer}
      >
        <Translation textContainer textStyles={styles.text}>
          {'You made it to the <b>MVP Rankings</b>!'}
        </Translation>
        <Translation textStyles={styles.text}>Prove your worth and win the trophy!</Translation>
        <DialogButton onPress={view} propStyles={styles.button}>
          VIEW
        </DialogButton>
      </Dialog>
      <ConfettiAnimation competitionType={CUP_TYPE} />
    </>
  );
}

const useStyles = createStyles(({ vspt, text, aspectRatioScale }) => ({
  trophy: { height: vspt(70) * aspectRatioScale },
  footer: { height: 'auto', paddingVertical: vspt(9), rowGap: vspt(2) },
  text: text.p7,
  button: { height: vspt(20), marginTop: vspt(8) },
}));
