import { isAxiosError } from 'axios';
import {
  dispatch,
  getErrorMessage,
  KEYS_TO_KEEP_ON_LOGOUT,
  readState,
  removeAccessToken,
  setBearer,
  setLanguage,
  showMessage,
  SOCIAL_PLATFORM_TYPE,
  TesselWS,
  toggleAppLoading,
  toggleForceLogout,
  userLogout,
} from '../core';
import { signOutOfGoogle } from '../platform/google';
import { deletePushToken } from '../platform/push';
import { getAllKeys, getItem, isStoreShared, multiRemove } from '../platform/storage';
import { logOutOfServer } from './api';

const ignore = () => undefined;

const belongsToDevice = (key: string) => KEYS_TO_KEEP_ON_LOGOUT.includes(key.split('_', 1)[0] ?? key);

/** Leaves nothing of the player on the device but what he finds again when he comes back. */
export const clearAppData = async (socialPlatform: number) => {
  deletePushToken().catch(ignore);
  await removeAccessToken();
  await multiRemove((await getAllKeys()).filter((key) => !belongsToDevice(key)));
  setBearer(null);
  dispatch(userLogout());
  // Apple's own sign-out would ask the player to sign in.
  if (socialPlatform === SOCIAL_PLATFORM_TYPE.GOOGLE) await signOutOfGoogle().catch(ignore);
};

/** The flag falls with a failure, so that the next press tries again. */
const refuse = (message: string) => {
  dispatch(toggleForceLogout(false));
  showMessage(message);
};

/** A server that no longer knows the session has nothing left to end. */
const endSession = async () => {
  try {
    return await logOutOfServer(await getItem('deviceToken'));
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === 401) return { success: true as const };
    throw error;
  }
};

/** The session is left to the window that plays on with it. */
const stepAside = () => {
  const { lang } = readState();
  TesselWS.disconnect();
  setBearer(null);
  dispatch(userLogout());
  dispatch(setLanguage(lang));
  // There is no player to look for in the store, which has that of the other window.
  dispatch(toggleAppLoading(false));
};

export const logOut = async () => {
  const { userProfile, common } = readState();
  const { socialPlatform } = userProfile;
  if (common.multipleSession && (await isStoreShared())) return stepAside();
  try {
    const answer = await endSession();
    if (!answer.success) return refuse(answer.error);
    TesselWS.disconnect();
    await clearAppData(socialPlatform);
  } catch (error) {
    refuse(getErrorMessage(error));
  }
};
