import { isAxiosError } from 'axios';
import { appVersion, buildNumber, platform } from '../platform/device';
import { BASE_URL } from '../platform/settings';
import { removeAccessToken } from './credentials';
import { http, setBearer } from './http';
import { TesselWS } from './realtime';
import {
  toggleAppLoading,
  toggleForceUpdate,
  toggleIsBanned,
  toggleIsLoggedIn,
  toggleIsMaintenance,
} from './slices/navigation';
import { dispatch } from './state';

/** The session has ended on the server: nothing of it may serve the next player. */
const endSession = async () => {
  setBearer(null);
  TesselWS.disconnect();
  await removeAccessToken().catch(() => undefined);
  dispatch(toggleAppLoading(true));
  dispatch(toggleIsLoggedIn(false));
};

const moveGate = async (status: number) => {
  if (status === 401) await endSession();
  if (status === 403) dispatch(toggleIsBanned(true));
  if (status === 426) dispatch(toggleForceUpdate(true));
  if (status === 503) dispatch(toggleIsMaintenance(true));
};

/** To be called once, before the first request. */
export const setUpHttp = () => {
  http.defaults.baseURL = `${BASE_URL}/api/`;
  Object.assign(http.defaults.headers.common, {
    'X-Client-Platform': platform,
    'X-Client-Version': appVersion,
    'X-Client-Build': buildNumber,
  });
  http.interceptors.response.use(undefined, async (error: unknown) => {
    if (isAxiosError(error) && error.response) await moveGate(error.response.status);
    throw error;
  });
};
