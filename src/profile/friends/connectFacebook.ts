import {
  askFacebook,
  brontelEvents,
  dispatch,
  FACEBOOK_FRIENDS,
  type FacebookAnswer,
  showRefusal,
  SOCIAL_PLATFORM_NAME,
  SOCIAL_PLATFORM_TYPE,
  tellFailure,
  updateUserProfileItems,
} from '../../core';
import { getFacebookAccess, logInToFacebook } from '../../platform/facebook';
import { setItem } from '../../platform/storage';
import type { PostBody } from '../../protocol';
import { syncFriends, syncWithFacebook } from '../api';

type Token = PostBody<'user/facebook-sync'>;

const sync = async (token: Token) => {
  const answer = await syncWithFacebook(token);
  if (!answer.success) return showRefusal(answer);
  await setItem('syncedWithFacebook', 'true').catch(() => undefined);
  dispatch(updateUserProfileItems({ syncedWithFacebook: true, facebookAvatarUrl: answer.avatar.data }));
  const platform = SOCIAL_PLATFORM_NAME[SOCIAL_PLATFORM_TYPE.FACEBOOK] ?? '';
  void brontelEvents('associate_account', { account: { id: answer.profileId, platform } });
};

const tokenOf = ({ isLimited, token }: FacebookAnswer): Token | null => {
  if (isLimited) return { fbAuthenticationToken: token };
  return token ? { fbAccessToken: token } : null;
};

/** Ties the player's account to his Facebook one. */
export const connectFacebook = async (onFriendsPermission: () => void) => {
  const login = await askFacebook().catch((error) => {
    tellFailure(error, 'facebook_sync');
    return null;
  });
  if (login?.showsFriends) onFriendsPermission();
  const token = login && tokenOf(login);
  if (token) await sync(token).catch((error) => tellFailure(error, 'user/facebook-sync'));
};

export const canSeeFriends = async () => {
  const access = await getFacebookAccess().catch(() => null);
  return !!access?.permissions.includes(FACEBOOK_FRIENDS);
};

/** For a player who is connected, but has kept his friends to himself. */
export const askForFriends = async (onFriendsPermission: () => void) => {
  try {
    const { grantedPermissions } = await logInToFacebook([FACEBOOK_FRIENDS]);
    if (!grantedPermissions.includes(FACEBOOK_FRIENDS)) return;
    // The server has no friends to list before it has asked Facebook for them.
    const answer = await syncFriends().finally(onFriendsPermission);
    if (!answer.success) showRefusal(answer);
  } catch (error) {
    tellFailure(error, 'user/sync-facebook-friends');
  }
};
