import { dispatch, readState, showRefusal, tellFailure, thisPage, updateUserProfileItems } from '../../core';
import { fetchDetails, isNameUnknown, saveDetails } from '../../emblems';
import { getUserDetails } from '../../profile';
import { SOCIAL_PLATFORM_TYPE, type UserDetailsBody } from '../../protocol';

/** A player with a Facebook picture keeps it; others get the shirt from the editor. */
const detailsOf = (playerUsername: string): UserDetailsBody => {
  const { userProfile, shirtEditorModal } = readState();
  if (userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK) return { playerUsername };
  return { playerUsername, userAvatar: { type: 'json', data: shirtEditorModal.shirt } };
};

/**
 * The game may have been closed before it heard that a name is saved: he goes on with it, since another one would cost gold. Resolves
 * with whether there is one.
 */
export const findSavedName = async () => {
  const { facebookAvatarUrl = '', changeUsernameCost } = await getUserDetails();
  // The editor offers the Facebook picture, too.
  dispatch(updateUserProfileItems({ facebookAvatarUrl }));
  if (changeUsernameCost > 0) await fetchDetails();
  return !!readState().userProfile.userName;
};

/** Whether a name still costs nothing. If that cannot be found out, the player is told. */
const isFree = async () => {
  const page = thisPage();
  try {
    return !(await findSavedName());
  } catch (error) {
    tellFailure(error, 'user/details', page);
    return false;
  }
};

/**
 * Saves the new player's name, which leads on to the choice of a team. Resolves with true if the server finds a forbidden word in
 * it.
 */
export const saveName = async (userName: string): Promise<boolean> => {
  if (isNameUnknown() && !(await isFree())) return false;
  let isForbidden = false;
  await saveDetails(detailsOf(userName), (refusal, page) => {
    isForbidden = refusal.type === 'name-error';
    if (!isForbidden) showRefusal(refusal, page);
  });
  return isForbidden;
};
