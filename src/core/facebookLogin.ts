import { platform } from '../platform/device';
import {
  type FacebookLoginMode,
  getFacebookAccess,
  getFacebookAuthenticationToken,
  logInToFacebook,
  logOutOfFacebook,
} from '../platform/facebook';
import { getTrackingPermission } from '../platform/tracking';

export const FACEBOOK_FRIENDS = 'user_friends';

/** An iPhone's player who refuses tracking gets the limited login. */
const getFacebookLoginType = async (): Promise<FacebookLoginMode> =>
  platform === 'android' || (await getTrackingPermission()) === 'granted' ? 'enabled' : 'limited';

export interface FacebookAnswer {
  /** The token is that of the limited login. */
  isLimited: boolean;
  token: string | null;
  showsFriends: boolean;
}

/** Opens Facebook's sign-in; null when the player cancels. */
export const askFacebook = async (): Promise<FacebookAnswer | null> => {
  // Otherwise Facebook would reuse the earlier login without asking.
  await logOutOfFacebook();
  const mode = await getFacebookLoginType();
  const { isCancelled, grantedPermissions } = await logInToFacebook(
    ['public_profile', 'email', FACEBOOK_FRIENDS],
    mode,
  );
  if (isCancelled) return null;
  const isLimited = mode === 'limited';
  return {
    isLimited,
    token: isLimited ? await getFacebookAuthenticationToken() : ((await getFacebookAccess())?.token ?? null),
    showsFriends: grantedPermissions.includes(FACEBOOK_FRIENDS),
  };
};
