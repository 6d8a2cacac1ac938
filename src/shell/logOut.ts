import { isAxiosError } from 'axios';
import {
  dispatch,
  forgetPlayer,
  getErrorMessage,
  readState,
  setBearer,
  setLanguage,
  showMessage,
  TesselWS,
  toggleAppLoading,
  toggleForceLogout,
  userLogout,
} from '../core';
import { getItem, isStoreShared } from '../platform/storage';
import { logOutOfServer } from './api';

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
  if (readState().common.multipleSession && (await isStoreShared())) return stepAside();
  try {
    const answer = await endSession();
    if (!answer.success) return refuse(answer.error);
    await forgetPlayer();
  } catch (error) {
    refuse(getErrorMessage(error));
  }
};
