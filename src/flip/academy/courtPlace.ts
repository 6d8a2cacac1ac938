import { useAppSelector } from '../../core';

/** The motion from one half of the court to the other, in milliseconds. */
export const SIDE_SWITCH_ANIMATION_DURATION = 700;

/** The player's place in the race; who is not in it looks on from the top. */
export const useCourtPosition = () =>
  useAppSelector(({ academyScreen, userProfile }) => {
    const own = academyScreen.academyPlayers.find(({ user }) => user.id === userProfile.userId);
    return own?.position ?? 1;
  });
