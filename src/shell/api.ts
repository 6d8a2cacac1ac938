import { get, post, SecretData, withKey } from '../core';
import { getDeviceId } from '../platform/device';
import type { Login, LoginBody, PostBody } from '../protocol';

/** Requests before the sign-in are sent with the application's key. */
const applicationKey = async () => {
  await SecretData.loaded;
  return withKey(SecretData.data.api);
};

export const logIn = async (body: LoginBody) => post('login', body, await applicationKey());

export const reportFirstLaunch = async (deviceUniqueId: string) =>
  post('app-first-launch', { deviceUniqueId }, await applicationKey());

export const getTranslations = async (lang: string) => get('translations', { lang }, await applicationKey());

export const openBrontelSession = (data: NonNullable<Login['brontelEventData']>) => post('user/brontel-event', data);

export const linkAccount = (body: PostBody<'user/sync-with-social-account'>) =>
  post('user/sync-with-social-account', body);

export const logOutOfServer = (deviceToken: string | null) => post('user/logout', { deviceToken });

export const getBanStatus = () => get('user/ban-status');

export const getAccount = async () => get('user/account', { deviceUniqueId: await getDeviceId() });

/** What the player has bought in the web shop. */
export const getWebshopEvent = () => get('user/account/webshop-event');

export const registerDeviceToken = (deviceToken: string) => post('user/register-device-token', { deviceToken });
