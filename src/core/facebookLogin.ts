import { platform } from '../platform/device';
import type { FacebookLoginMode } from '../platform/facebook';
import { getTrackingPermission } from '../platform/tracking';

/** An iPhone's player who refuses tracking gets the limited login. */
export const getFacebookLoginType = async (): Promise<FacebookLoginMode> =>
  platform === 'android' || (await getTrackingPermission()) === 'granted' ? 'enabled' : 'limited';
