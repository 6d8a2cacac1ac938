import { askFacebook } from '../../core';
import { startConversionMeasurement } from '../../platform/analytics';
import { signInWithApple } from '../../platform/apple';
import { platform } from '../../platform/device';
import { getFacebookEmail } from '../../platform/facebook';
import { signInWithGoogle } from '../../platform/google';
import { type LoginBody, SOCIAL_PLATFORM_TYPE } from '../../protocol';

export type SocialPlatform = LoginBody['socialPlatform'];

/** What identifies the player to the server; empty for a guest. */
export type ProviderToken = Pick<LoginBody, 'platformToken' | 'fbAuthenticationToken' | 'userData'>;

const ignore = () => undefined;

const measureConversion = (email: string | null) => {
  if (platform === 'ios' && email) startConversionMeasurement(email).catch(ignore);
};

const signInWithFacebook = async (): Promise<ProviderToken | null> => {
  const login = await askFacebook();
  if (!login) return null;
  if (login.isLimited) return { fbAuthenticationToken: login.token };
  if (platform === 'ios') getFacebookEmail().then(measureConversion).catch(ignore);
  return { platformToken: login.token };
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

/** Opens the provider's own sign-in; null when the player cancels. */
export const askProvider: Record<SocialPlatform, () => Promise<ProviderToken | null>> = {
  [SOCIAL_PLATFORM_TYPE.FACEBOOK]: signInWithFacebook,
  [SOCIAL_PLATFORM_TYPE.GOOGLE]: askGoogle,
  [SOCIAL_PLATFORM_TYPE.APPLE]: askApple,
  [SOCIAL_PLATFORM_TYPE.GUEST]: async () => ({}),
};
