import { Platform } from 'react-native';
import { outsideService } from './outsideService';
import { FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN } from './settings';

/** iPhone players who refuse tracking get a limited login, whose token only works for the game. */
export type FacebookLoginMode = 'enabled' | 'limited';

export interface FacebookLogin {
  isCancelled: boolean;
  grantedPermissions: readonly string[];
}

export interface FacebookAccess {
  token: string;
  permissions: readonly string[];
}

const facebook = outsideService({
  name: 'Facebook',
  needs: { EXPO_PUBLIC_FACEBOOK_APP_ID: FACEBOOK_APP_ID, EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: FACEBOOK_CLIENT_TOKEN },
  nativeModule: 'FBSettings',
  load: () => import('react-native-fbsdk-next'),
});

export const hasFacebook = facebook.isSet;

export const logInToFacebook = async (
  permissions: readonly string[],
  mode?: FacebookLoginMode,
): Promise<FacebookLogin> => {
  const sdk = await facebook();
  if (!sdk) throw new Error('Login with Facebook failed');
  const { isCancelled, grantedPermissions } = await sdk.LoginManager.logInWithPermissions([...permissions], mode);
  return { isCancelled, grantedPermissions: grantedPermissions ?? [] };
};

export const logOutOfFacebook = async (): Promise<void> => {
  (await facebook())?.LoginManager.logOut();
};

export const getFacebookAccess = async (): Promise<FacebookAccess | null> => {
  const access = await (await facebook())?.AccessToken.getCurrentAccessToken();
  return access ? { token: access.accessToken, permissions: access.permissions } : null;
};

/** The token of a limited login. */
export const getFacebookAuthenticationToken = async (): Promise<string | null> => {
  const token = await (await facebook())?.AuthenticationToken.getAuthenticationTokenIOS();
  return token?.authenticationToken ?? null;
};

/** The e-mail address of the player's Facebook profile, if available. */
export const getFacebookEmail = async (): Promise<string | null> => {
  const sdk = await facebook();
  if (!sdk) return null;
  const { GraphRequest, GraphRequestManager } = sdk;
  return new Promise((resolve) => {
    const request = new GraphRequest(
      '/me',
      { parameters: { fields: { string: 'id,name,email' } } },
      (_error, profile) => resolve(typeof profile?.email === 'string' ? profile.email : null),
    );
    new GraphRequestManager().addRequest(request).start();
  });
};

export const logFacebookEvent = async (name: string): Promise<void> => {
  (await facebook())?.AppEventsLogger.logEvent(name);
};

/** App events are always logged; data that identifies the player only with his permission. */
export const setFacebookTracking = async (isAllowed: boolean): Promise<void> => {
  const settings = (await facebook())?.Settings;
  settings?.setAutoLogAppEventsEnabled(true);
  settings?.setAdvertiserIDCollectionEnabled(isAllowed);
  if (Platform.OS === 'ios') await settings?.setAdvertiserTrackingEnabled(isAllowed);
};
