import { useEffect } from 'react';
import { dispatch, toggleForceLogout, useAppSelector } from '../../../core';
import { SOCIAL_PLATFORM_TYPE } from '../../../protocol';
import { onAppleCredentialRevoked } from '../../../platform/apple';

/** Logs the player out when he revokes the game's access in his phone's settings. */
export function AppleRevokedCredentialsHandler() {
  const isAppleUser = useAppSelector(({ userProfile }) => userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.APPLE);
  useEffect(() => {
    if (isAppleUser) return onAppleCredentialRevoked(() => dispatch(toggleForceLogout(true)));
  }, [isAppleUser]);
  return null;
}
