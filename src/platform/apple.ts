import {
  addRevokeListener,
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  isAvailableAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { Platform } from 'react-native';

export interface AppleName {
  namePrefix: string | null;
  givenName: string | null;
  middleName: string | null;
  familyName: string | null;
  nameSuffix: string | null;
  nickname: string | null;
}

export interface AppleCredential {
  user: string;
  authorizationCode: string | null;
  fullName: AppleName | null;
  email: string | null;
}

const isCancel = (error: unknown) => error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

export const isAppleSignInAvailable = async (): Promise<boolean> => Platform.OS === 'ios' && isAvailableAsync();

/** Null when the player cancels, or when Apple has revoked the credential. */
export const signInWithApple = async (): Promise<AppleCredential | null> => {
  try {
    const { user, authorizationCode, fullName, email } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    });
    if ((await getCredentialStateAsync(user)) !== AppleAuthenticationCredentialState.AUTHORIZED) return null;
    return { user, authorizationCode, fullName, email };
  } catch (error) {
    if (isCancel(error)) return null;
    throw error;
  }
};

/** Called when the player revokes the game's access in the phone's settings. */
export const onAppleCredentialRevoked = (listener: () => void): (() => void) => {
  if (Platform.OS !== 'ios') return () => undefined;
  const subscription = addRevokeListener(listener);
  return () => subscription.remove();
};
