import { dispatch, gainBalances, idsByTime, readState, requestAccount, showGains } from '../../core';
import type { PostRoutes, Reward } from '../../protocol';

const nextNumber = idsByTime();

/** The server has already paid the gift; the header shows it once the player has opened it. Returns the name of its gains. */
export const gainOwnGift = (gift: Reward, { energyData, levelData }: Partial<PostRoutes['purchase-gifts/send'][1]>) => {
  const name = `own gift ${nextNumber()}`;
  const isGold = gift.type === 'hardCurrency';
  // The answer does not include the gold balance.
  const gold = isGold ? { hardCurrency: readState().userAccount.hardCurrency + gift.amount } : {};
  dispatch(gainBalances({ name, items: [{ energyData, ...gold }, { levelData }] }));
  if (isGold) requestAccount();
  return name;
};

export const showOwnGift = (name: string) => dispatch(showGains(name));
