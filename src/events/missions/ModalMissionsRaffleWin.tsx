import { createStyles, dispatch, IMAGES, ModalTypes, removeModalByType } from '../../core';
import {
  CollectButton,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  RewardRow,
  useCollect,
} from '../../frame';
import type { Reward } from '../../protocol';
import { Translation } from '../../ui';
import { acknowledgeEvent } from '../api';

const close = () => dispatch(removeModalByType(ModalTypes.MissionsRaffleWin));

/** The player has won in the draw. */
export function ModalMissionsRaffleWin({ id, rewards }: { id: number; rewards: Reward[] }) {
  const styles = useStyles();
  const prize = rewards.slice(0, 1);
  const collecting = useCollect({
    name: `event ${id}`,
    request: () => acknowledgeEvent(id),
    rewards: prize,
    close,
    onRefused: close,
  });
  return (
    <CommonModalContainer>
      <CommonModalHeader title="MISSIONS" />
      <CommonModalBgContainer bgUri={IMAGES.MISSIONS_RAFFLE_WIN} />
      <CommonModalFooterContainer>
        <Translation textStyles={styles.text}>Reward:</Translation>
        <RewardRow rewards={prize} />
        <CollectButton {...collecting} propStyles={styles.button} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  text: text.p7,
  button: { marginTop: vspt(6) },
}));
