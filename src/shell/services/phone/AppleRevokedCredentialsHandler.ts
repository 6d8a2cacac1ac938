import { useEffect } from 'react';
import { dispatch, SOCIAL_PLATFORM_TYPE, toggleForceLogout, useAppSelector } from '../../../core';
import { onAppleCredentialRevoked } from '../../../platform/apple';

/** A player who takes back the game's access in his phone's settings is logged out. */
export function AppleRevokedCredentialsHandler() {
  const isAppleUser = useAppSelector(({ userProfile }) => userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.APPLE);
  useEffect(() => {
    if (isAppleUser) return onAppleCredentialRevoked(() => dispatch(toggleForceLogout(true)));
  }, [isAppleUser]);
  return null;
}
