import { readState, showRefusal } from '../../core';
import { saveDetails } from '../../emblems';
import { SOCIAL_PLATFORM_TYPE, type UserDetailsBody } from '../../protocol';

/** A player with a Facebook picture keeps it; others get the shirt from the editor. */
const detailsOf = (playerUsername: string): UserDetailsBody => {
  const { userProfile, shirtEditorModal } = readState();
  if (userProfile.socialPlatform === SOCIAL_PLATFORM_TYPE.FACEBOOK) return { playerUsername };
  return { playerUsername, userAvatar: { type: 'json', data: shirtEditorModal.shirt } };
};

/**
 * Saves the new player's name, which leads on to the choice of a team. Resolves with true if the server finds a forbidden word in
 * it.
 */
export const saveName = async (userName: string): Promise<boolean> => {
  let isForbidden = false;
  await saveDetails(detailsOf(userName), (refusal, page) => {
    isForbidden = refusal.type === 'name-error';
    if (!isForbidden) showRefusal(refusal, page);
  });
  return isForbidden;
};
