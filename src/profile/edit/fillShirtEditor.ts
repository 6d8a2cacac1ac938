import { dispatch, readState, updateUserProfileItems } from '../../core';
import { getRandomShirt, positionOfPattern, resetShirtReducer, setShirtDetails, SHIRT_POSITIONS } from '../../emblems';
import type { UserDetails } from '../../protocol';

/** The shirt that the player wears stands in the editor at once; what else he may choose comes with his details. */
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
  // He may have begun to change it.
  if (shirtEditorModal.isFilled) return;
  dispatch(
    setShirtDetails(
      hasPicture
        ? { shirt: { ...shirt, pattern: 0 }, shirtPosition: SHIRT_POSITIONS.facebook }
        : { shirt, shirtPosition: positionOfPattern(shirt.pattern) },
    ),
  );
};
