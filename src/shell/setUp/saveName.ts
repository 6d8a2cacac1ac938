import {
  dispatch,
  readState,
  showRefusal,
  SOCIAL_PLATFORM_TYPE,
  tellFailure,
  updateUserProfileItems,
} from '../../core';
import { multiSet, type Pair } from '../../platform/storage';
import { saveUserDetails } from '../../profile';
import type { UserDetailsBody } from '../../protocol';

/** A player with a picture from Facebook keeps it; any other one wears the shirt from the editor. */
const detailsOf = (playerUsername: string): UserDetailsBody => {
  const { userProfile, shirtEditorModal } = readState();
  if (userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK) return { playerUsername };
  return { playerUsername, userAvatar: { type: 'json', data: shirtEditorModal.shirt } };
};

/** Gives the new player his name, which opens the way to the teams. True when the server finds a forbidden word in it. */
export const saveName = async (userName: string): Promise<boolean> => {
  const details = detailsOf(userName);
  const { userAvatar } = details;
  try {
    const answer = await saveUserDetails(details);
    if (!answer.success) {
      if (answer.type === 'name-error') return true;
      showRefusal(answer);
      return false;
    }
    const avatar: Pair[] = userAvatar ? [['userAvatar', JSON.stringify(userAvatar)]] : [];
    await multiSet([['userName', userName], ...avatar]).catch(() => undefined);
    dispatch(updateUserProfileItems({ userName, ...(userAvatar && { userAvatar }) }));
  } catch (error) {
    tellFailure(error, 'user/details', details);
  }
  return false;
};
