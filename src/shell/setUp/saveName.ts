import { readState, showRefusal, SOCIAL_PLATFORM_TYPE } from '../../core';
import { saveDetails } from '../../emblems';
import type { UserDetailsBody } from '../../protocol';

/** A player with a picture from Facebook keeps it; any other one wears the shirt from the editor. */
const detailsOf = (playerUsername: string): UserDetailsBody => {
  const { userProfile, shirtEditorModal } = readState();
  if (userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK) return { playerUsername };
  return { playerUsername, userAvatar: { type: 'json', data: shirtEditorModal.shirt } };
};

/** Gives the new player his name, which opens the way to the teams. True when the server finds a forbidden word in it. */
export const saveName = async (userName: string): Promise<boolean> => {
  let isForbidden = false;
  await saveDetails(detailsOf(userName), (refusal) => {
    isForbidden = refusal.type === 'name-error';
    if (!isForbidden) showRefusal(refusal);
  });
  return isForbidden;
};
