import { getFacebookLoginType, SOCIAL_PLATFORM_TYPE } from '../../core';
import { startConversionMeasurement } from '../../platform/analytics';
import { signInWithApple } from '../../platform/apple';
import { platform } from '../../platform/device';
import {
  getFacebookAccess,
  getFacebookAuthenticationToken,
  getFacebookEmail,
  logInToFacebook,
  logOutOfFacebook,
} from '../../platform/facebook';
import { signInWithGoogle } from '../../platform/google';
import type { LoginBody } from '../../protocol';

export type SocialPlatform = LoginBody['socialPlatform'];

/** What a provider gives the server to know the player by; nothing for a guest. */
export type ProviderToken = Pick<LoginBody, 'platformToken' | 'fbAuthenticationToken' | 'userData'>;

const ignore = () => undefined;

const measureConversion = (email: string | null) => {
  if (platform === 'ios' && email) startConversionMeasurement(email).catch(ignore);
};

const askFacebook = async (): Promise<ProviderToken | null> => {
  // An earlier login would be taken again without asking the player.
  await logOutOfFacebook();
  const mode = await getFacebookLoginType();
  const { isCancelled } = await logInToFacebook(['public_profile', 'email', 'user_friends'], mode);
  if (isCancelled) return null;
  if (mode === 'limited') return { fbAuthenticationToken: await getFacebookAuthenticationToken() };
  if (platform === 'ios') getFacebookEmail().then(measureConversion).catch(ignore);
  return { platformToken: (await getFacebookAccess())?.token ?? null };
};

const askGoogle = async (): Promise<ProviderToken | null> => {
  const account = await signInWithGoogle();
  if (!account) return null;
  const { idToken, user } = account;
  measureConversion(user.email);
  return { platformToken: idToken, userData: { fullName: user.name, clientEmail: user.email } };
};

const askApple = async (): Promise<ProviderToken | null> => {
  const credential = await signInWithApple();
  if (!credential) return null;
  const { authorizationCode, fullName, email } = credential;
  measureConversion(email);
  return { platformToken: authorizationCode, userData: { fullName, clientEmail: email } };
};

/** Each runs its provider's own sign-in on the phone; null when the player changes his mind. */
export const askProvider: Record<SocialPlatform, () => Promise<ProviderToken | null>> = {
  [SOCIAL_PLATFORM_TYPE.FACEBOOK]: askFacebook,
  [SOCIAL_PLATFORM_TYPE.GOOGLE]: askGoogle,
  [SOCIAL_PLATFORM_TYPE.APPLE]: askApple,
  [SOCIAL_PLATFORM_TYPE.GUEST]: async () => ({}),
};
