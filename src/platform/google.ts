import { Platform } from 'react-native';
import { outsideService } from './outsideService';
import { GOOGLE_LOGIN_CONFIG } from './settings';

export interface GoogleAccount {
  idToken: string | null;
  user: { name: string | null; email: string };
}

const google = outsideService({
  name: 'Google Sign-In',
  needs: {
    EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: GOOGLE_LOGIN_CONFIG.webClientId,
    ...(Platform.OS === 'ios' && { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: GOOGLE_LOGIN_CONFIG.iosClientId }),
  },
  nativeModule: 'RNGoogleSignin',
  load: async () => {
    const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
    GoogleSignin.configure(GOOGLE_LOGIN_CONFIG);
    return GoogleSignin;
  },
});

export const hasGoogle = google.isSet;

/** Null when the player cancels. */
export const signInWithGoogle = async (): Promise<GoogleAccount | null> => {
  const signIn = await google();
  if (!signIn) throw new Error('Login with Google failed');
  await signIn.hasPlayServices();
  const { type, data } = await signIn.signIn();
  return type === 'success' ? { idToken: data.idToken, user: data.user } : null;
};

/** Also revokes the access, so that the next sign-in asks for the account. */
export const signOutOfGoogle = async (): Promise<void> => {
  const signIn = await google();
  if (!signIn?.hasPreviousSignIn()) return;
  // Fails without a connection, but the phone has to sign out anyway.
  await signIn.revokeAccess().catch(() => undefined);
  await signIn.signOut();
};
