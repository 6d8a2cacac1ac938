import { get, post } from '../../core';
import { getDeviceId } from '../../platform/device';
import type { Account } from '../../protocol';

const EMPTY_LISTS = { userOffers: [], banners: [], userEvents: [], userNotices: [], announcements: [] };

/** A list that is left out is an empty one. */
export const getAccount = async (): Promise<Account> => ({
  ...EMPTY_LISTS,
  ...(await get('user/account', { deviceUniqueId: await getDeviceId() })),
});

/** What a purchase in the web shop has changed. */
export const getWebshopEvent = () => get('user/account/webshop-event');

export const registerDeviceToken = (deviceToken: string) => post('user/register-device-token', { deviceToken });
