import { askOutside, dispatch, getErrorMessage, readState, SOCIAL_PLATFORM_NAME } from '../../core';
import { setAuthErrorMessage, setAuthLoadingButtonPlatform } from '../authScreen.slice';
import { askProvider, type ProviderToken, type SocialPlatform } from './providers';

/** What to do with a provider's token: sign in, or link a guest's account. */
export type OnToken = (platform: SocialPlatform, token: ProviderToken) => Promise<void>;

/** One sign-in at a time, whichever button began it. */
export const signInWith = async (platform: SocialPlatform, onTokenRetreived: OnToken) => {
  if (readState().authScreen.loadingButtonPlatform) return;
  const markBusy = () => dispatch(setAuthLoadingButtonPlatform(platform));
  const goOn = async (answer: Promise<ProviderToken | null>) => {
    // Again, since a late answer finds the buttons free.
    markBusy();
    try {
      const token = await answer;
      if (token) await onTokenRetreived(platform, token);
    } catch (error) {
      dispatch(setAuthErrorMessage(getErrorMessage(error) || `Login with ${SOCIAL_PLATFORM_NAME[platform]} failed`));
    } finally {
      dispatch(setAuthLoadingButtonPlatform(0));
    }
  };
  markBusy();
  await askOutside(askProvider[platform], goOn);
  dispatch(setAuthLoadingButtonPlatform(0));
};
