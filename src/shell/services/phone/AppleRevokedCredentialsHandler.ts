import { useEffect } from 'react';
import { SOCIAL_PLATFORM_TYPE, toggleForceLogout, useAppDispatch, useAppSelector } from '../../../core';
import { onAppleCredentialRevoked } from '../../../platform/apple';

/** A player who takes back the game's access in his phone's settings is logged out. */
export function AppleRevokedCredentialsHandler() {
  const dispatch = useAppDispatch();
  const isAppleUser = useAppSelector(({ userProfile }) => userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.APPLE);
  useEffect(() => {
    if (isAppleUser) return onAppleCredentialRevoked(() => dispatch(toggleForceLogout(true)));
  }, [dispatch, isAppleUser]);
  return null;
}
