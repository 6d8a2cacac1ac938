import { dispatch, readState, updateUserProfileItems } from '../../core';
import { getRandomShirt, positionOfPattern, resetShirtReducer, setShirtDetails, SHIRT_POSITIONS } from '../../emblems';
import type { UserDetails } from '../../protocol';

/** Starts the editor with the player's current shirt; the other options follow once his details are loaded. */
export const fillWithOwnShirt = () => {
  const { userAvatar } = readState().userProfile;
  dispatch(resetShirtReducer());
  if (userAvatar.type !== 'json') return;
  const shirt = userAvatar.data;
  dispatch(setShirtDetails({ shirt, shirtPosition: positionOfPattern(shirt.pattern) }));
};

export const fillWithDetails = ({ facebookAvatarUrl = '', userShirt, teamShirt }: UserDetails) => {
  const { userProfile, shirtEditorModal } = readState();
  const { userAvatar } = userProfile;
  const shirt = userShirt ?? getRandomShirt();
  const hasPicture = userAvatar.type === 'uri' && userAvatar.data !== 'avatar_default';
  dispatch(updateUserProfileItems({ facebookAvatarUrl }));
  if (teamShirt) {
    const shirtNumber = userAvatar.type === 'json' ? userAvatar.data.shirtNumber : teamShirt.shirtNumber;
    dispatch(setShirtDetails({ teamShirt: { ...teamShirt, shirtNumber } }));
  }
  // The player may already be editing.
  if (shirtEditorModal.isFilled) return;
  dispatch(
    setShirtDetails(
      hasPicture
        ? { shirt: { ...shirt, pattern: 0 }, shirtPosition: SHIRT_POSITIONS.facebook }
        : { shirt, shirtPosition: positionOfPattern(shirt.pattern) },
    ),
  );
};
