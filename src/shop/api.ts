import { get, post } from '../core';

export const getShop = () => get('shop');

/** A pack of the shop, or that of an offer. */
export const buyEnergy = (packId: number) => post('shop/buy-energy', { packId });

export const collectDailyReward = () => post('shop/collect-daily-reward');

export const getGiftReceivers = () => get('purchase-gifts/friends-and-teammates');
export const sendPurchaseGift = (userId: number) => post('purchase-gifts/send', { userId });

export const collectFreeConversionPack = () => post('shop/collect-free-conversion-pack');
