import { dispatch, ModalTypes, readState, showMessage, tellFailure } from '../core';
import { setPlayerProfileFailure } from './playerProfile.slice';

/** A dialog of the queue would take the place of the profile, and with it whatever the player is about to do there. */
export const complain = (message: string) => {
  const isShown = readState().modalSystem.modals.at(-1)?.type === ModalTypes.PlayerProfile;
  if (isShown) dispatch(setPlayerProfileFailure(message));
  else showMessage(message);
};

export const complainOfFailure = (error: unknown, route: string, body?: unknown) =>
  tellFailure(error, route, body, complain);
