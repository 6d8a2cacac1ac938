import { get, post } from '../core';

export const getShop = () => get('shop');

/** Works for the shop's packs and for those of offers. */
export const buyEnergy = (packId: number) => post('shop/buy-energy', { packId });

export const collectDailyReward = () => post('shop/collect-daily-reward');

export const getGiftReceivers = () => get('purchase-gifts/friends-and-teammates');
export const sendPurchaseGift = (userId: number) => post('purchase-gifts/send', { userId });

export const collectFreeConversionPack = () => post('shop/collect-free-conversion-pack');
