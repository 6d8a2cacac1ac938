import { dispatch, getErrorMessage, readState, SOCIAL_PLATFORM_NAME } from '../../core';
import { setAuthErrorMessage, setAuthLoadingButtonPlatform } from '../authScreen.slice';
import { askProvider, type ProviderToken, type SocialPlatform } from './providers';

/** What to do with a provider's token: sign in, or link a guest's account. */
export type OnToken = (platform: SocialPlatform, token: ProviderToken) => Promise<void>;

/** One sign-in at a time, whichever button began it. */
export const signInWith = async (platform: SocialPlatform, onTokenRetreived: OnToken) => {
  if (readState().authScreen.loadingButtonPlatform) return;
  dispatch(setAuthLoadingButtonPlatform(platform));
  try {
    const token = await askProvider[platform]();
    if (token) await onTokenRetreived(platform, token);
  } catch (error) {
    dispatch(setAuthErrorMessage(getErrorMessage(error) || `Login with ${SOCIAL_PLATFORM_NAME[platform]} failed`));
  } finally {
    dispatch(setAuthLoadingButtonPlatform(0));
  }
};
