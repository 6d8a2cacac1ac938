import type { View } from 'react-native';
import {
  addModal,
  dispatch,
  isLastTier,
  isTierFilled,
  ModalTypes,
  setAnimatedItemLayout,
  setLuckyCardProgressBar,
  showGains,
  updateCloverTier,
  wait,
} from '../../core';
import { collect } from '../../frame';
import type { CloverTier } from '../../protocol';
import { placeOf } from '../../ui';
import { FLIP_GAINS } from '../outcomes';

/** Milliseconds for which a full bar is seen. */
const FULL_REST = 700;

/** The server has paid already: what is left is to show it, once for each tier, whatever becomes of the strip meanwhile. */
const payTier = async ({ tier, rewards }: CloverTier, icon: View | null) => {
  dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: await placeOf(icon) }));
  await collect({
    name: `clover tier ${tier.current}`,
    request: async () => {
      await wait(FULL_REST);
      return { success: true } as const;
    },
    rewards: rewards.filter(({ type }) => type !== 'levelUp'),
    onScreen: true,
    onPaid: () => {
      dispatch(showGains(FLIP_GAINS));
      dispatch(updateCloverTier());
    },
  });
};

/** The clovers are counted: the strip may go when a tier that they have filled is dealt with. */
export const endSession = async (tier: CloverTier, icon: View | null) => {
  if (isTierFilled(tier) && !isLastTier(tier)) return payTier(tier, icon);
  const [reward] = tier.rewards;
  if (isTierFilled(tier) && reward) {
    dispatch(addModal({ type: ModalTypes.LuckySeasonCollectLastTier, data: { reward } }));
  }
  dispatch(setLuckyCardProgressBar(false));
};
