import {
  askFacebook,
  askOutside,
  brontelEvents,
  carryOut,
  dispatch,
  FACEBOOK_FRIENDS,
  type FacebookAnswer,
  SOCIAL_PLATFORM_NAME,
  tellFailure,
  thisPage,
  type Done,
  updateUserProfileItems,
} from '../../core';
import { type FacebookLogin, getFacebookAccess, logInToFacebook } from '../../platform/facebook';
import { setItem } from '../../platform/storage';
import { type PostAnswer, type PostBody, SOCIAL_PLATFORM_TYPE } from '../../protocol';
import { syncFriends, syncWithFacebook } from '../api';

type Token = PostBody<'user/facebook-sync'>;

const storeSync = async (answer?: Done<PostAnswer<'user/facebook-sync'>>) => {
  await setItem('syncedWithFacebook', 'true').catch(() => undefined);
  dispatch(updateUserProfileItems({ syncedWithFacebook: true }));
  if (!answer) return;
  dispatch(updateUserProfileItems({ facebookAvatarUrl: answer.avatar.data }));
  const platform = SOCIAL_PLATFORM_NAME[SOCIAL_PLATFORM_TYPE.FACEBOOK] ?? '';
  void brontelEvents('associate_account', { account: { id: answer.profileId, platform } });
};

const sync = async (token: Token) => {
  const name = 'user/facebook-sync';
  const done = await carryOut({ name, request: () => syncWithFacebook(token), onLate: storeSync });
  if (done) await storeSync(done.answer);
};

const tokenOf = ({ isLimited, token }: FacebookAnswer): Token | null => {
  if (isLimited) return { fbAuthenticationToken: token };
  return token ? { fbAccessToken: token } : null;
};

/** Connects the player's account with Facebook. */
export const connectFacebook = (onFriendsPermission: () => void) => {
  const page = thisPage();
  const goOn = async (answer: Promise<FacebookAnswer | null>) => {
    const login = await answer.catch((error) => {
      tellFailure(error, 'facebook_sync', page);
      return null;
    });
    if (login?.showsFriends) onFriendsPermission();
    const token = login && tokenOf(login);
    if (token) await sync(token);
  };
  return askOutside(askFacebook, goOn);
};

export const canSeeFriends = async () => {
  const access = await getFacebookAccess().catch(() => null);
  return !!access?.permissions.includes(FACEBOOK_FRIENDS);
};

/** Asks a connected player for the permission to see his friends. */
export const askForFriends = (onFriendsPermission: () => void) => {
  const page = thisPage();
  const name = 'user/sync-facebook-friends';
  const goOn = async (answer: Promise<FacebookLogin>) => {
    const login = await answer.catch((error) => tellFailure(error, name, page));
    if (!login?.grantedPermissions.includes(FACEBOOK_FRIENDS)) return;
    // The server only knows the friends after it has loaded them from Facebook.
    await carryOut({ name, request: syncFriends });
    onFriendsPermission();
  };
  return askOutside(() => logInToFacebook([FACEBOOK_FRIENDS]), goOn);
};
