import { useAppSelector } from '../../core';

/** Milliseconds to slide from one half of the court to the other. */
export const SIDE_SWITCH_ANIMATION_DURATION = 700;

/** The player's place in the race; the first if he is not in it. */
export const useCourtPosition = () =>
  useAppSelector(({ academyScreen, userProfile }) => {
    const own = academyScreen.academyPlayers.find(({ user }) => user.id === userProfile.userId);
    return own?.position ?? 1;
  });
