import { useEffect, useState } from 'react';
import { GUEST_COHORT } from '../../protocol';
import { isAppleSignInAvailable } from '../../platform/apple';
import { useAppSelector } from '../../core';
import { PlatformButton } from './PlatformButton';
import type { SocialPlatform } from './providers';
import { signInWith, type OnToken } from './signIn';

interface LoginButtonProps {
  isSmallButton?: boolean;
  onTokenRetreived: OnToken;
}

const loginButton = (platform: SocialPlatform) =>
  function LoginButton({ isSmallButton, onTokenRetreived }: LoginButtonProps) {
    return (
      <PlatformButton
        platform={platform}
        isSmallButton={isSmallButton}
        onPress={() => signInWith(platform, onTokenRetreived)}
      />
    );
  };

export const LoginWithFacebook = loginButton(1);
export const LoginWithGoogle = loginButton(2);
const AppleButton = loginButton(3);
const GuestButton = loginButton(4);

export function LoginWithApple(props: LoginButtonProps) {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    isAppleSignInAvailable().then(setIsAvailable, () => undefined);
  }, []);
  return isAvailable && <AppleButton {...props} />;
}

export function LoginAsGuest(props: LoginButtonProps) {
  return useAppSelector(({ common }) => common.socialCohort === GUEST_COHORT) && <GuestButton {...props} />;
}
