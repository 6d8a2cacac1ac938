import { acknowledgeEvent } from '../../core';
import { CollectRewards, Dialog, useCloseModal, useCollect } from '../../frame';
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
    <Dialog title="MISSIONS" mood="reward" picture="bg_missions_raffle_win">
      <CollectRewards rewards={prize} {...collecting} />
    </Dialog>
  );
}
