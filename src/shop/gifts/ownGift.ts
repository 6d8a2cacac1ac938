import { dispatch, gainBalances, readState, requestAccount, showGains } from '../../core';
import type { PostRoutes, Reward } from '../../protocol';

const OWN_GIFT = 'own gift';

/** The server has already paid the gift; the header shows it once the player has opened it. */
export const gainOwnGift = (gift: Reward, { energyData, levelData }: PostRoutes['purchase-gifts/send'][1]) => {
  const isGold = gift.type === 'hardCurrency';
  // The answer does not include the gold balance.
  const gold = isGold ? { hardCurrency: readState().userAccount.hardCurrency + gift.amount } : {};
  dispatch(gainBalances({ name: OWN_GIFT, items: [{ energyData, ...gold }, { levelData }] }));
  if (isGold) requestAccount();
};

export const showOwnGift = () => dispatch(showGains(OWN_GIFT));
