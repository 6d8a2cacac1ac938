import { askOutside, dispatch, getErrorMessage, readState, SOCIAL_PLATFORM_NAME } from '../../core';
import { setAuthErrorMessage, setAuthLoadingButtonPlatform } from '../authScreen.slice';
import { askProvider, type ProviderToken, type SocialPlatform } from './providers';

/** What to do with a provider's token: sign in, or link a guest's account. */
export type OnToken = (platform: SocialPlatform, token: ProviderToken) => Promise<void>;

/** Keeps all buttons busy meanwhile, and shows a failure. */
const duringSignIn = async (platform: SocialPlatform, work: () => Promise<void>) => {
  dispatch(setAuthLoadingButtonPlatform(platform));
  try {
    await work();
  } catch (error) {
    dispatch(setAuthErrorMessage(getErrorMessage(error) || `Login with ${SOCIAL_PLATFORM_NAME[platform]} failed`));
  } finally {
    dispatch(setAuthLoadingButtonPlatform(0));
  }
};

/** One sign-in at a time, whichever button began it. */
export const signInWith = async (platform: SocialPlatform, onTokenRetreived: OnToken) => {
  if (readState().authScreen.loadingButtonPlatform) return;
  // Busy again for the token: it may come after the buttons have been given back.
  const goOn = async (token: ProviderToken | null) => {
    if (token) await duringSignIn(platform, () => onTokenRetreived(platform, token));
  };
  await duringSignIn(platform, () => askOutside(askProvider[platform], goOn));
};
