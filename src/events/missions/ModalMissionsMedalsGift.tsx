import { dispatch, updateAppAlerts } from '../../core';
import {
  CollectRewards,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  GiftOpenAnimation,
  useCollect,
  useCloseModal,
} from '../../frame';
import type { MedalGift } from '../../protocol';
import { collectMedalGift } from '../api';

interface ModalMissionsMedalsGiftProps extends Pick<MedalGift, 'rewards' | 'level'> {
  giftId: number;
}

/** A gift that the player has reached with his medals. */
export function ModalMissionsMedalsGift({ rewards, level, giftId }: ModalMissionsMedalsGiftProps) {
  const close = useCloseModal();
  const collecting = useCollect({
    name: `medal gift ${giftId}`,
    request: () => collectMedalGift(giftId),
    rewards,
    pause: 300,
    onPaid: () => dispatch(updateAppAlerts({ hasMissionsAlert: false })),
    close,
    isOffered: true,
  });
  return (
    <CommonModalContainer>
      <CommonModalHeader title="MISSIONS" mood="reward" />
      <CommonModalBgContainer bgUri="special_season_bg_mvp_confirm_booster">
        <GiftOpenAnimation level={level} />
      </CommonModalBgContainer>
      <CommonModalFooterContainer>
        <CollectRewards rewards={rewards} {...collecting} />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}
