import { acknowledgeEvent } from '../../core';
import {
  CollectRewards,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  useCollect,
  useCloseModal,
} from '../../frame';
import type { Reward } from '../../protocol';

/** Tells the player that he has won in the raffle. */
export function ModalMissionsRaffleWin({ id, rewards }: { id: number; rewards: Reward[] }) {
  const close = useCloseModal();
  const prize = rewards.slice(0, 1);
  const collecting = useCollect({
    name: `event ${id}`,
    request: () => acknowledgeEvent(id),
    rewards: prize,
    close,
    isOffered: true,
  });
  return (
    <CommonModalContainer>
      <CommonModalHeader title="MISSIONS" mood="reward" />
      <CommonModalBgContainer bgUri="bg_missions_raffle_win" />
      <CommonModalFooterContainer>
        <CollectRewards rewards={prize} {...collecting} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}
