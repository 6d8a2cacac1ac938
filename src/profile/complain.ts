import { addModal, catchHandler, dispatch, getErrorMessage, ModalTypes, movesGate, readState } from '../core';
import { setPlayerProfileFailure } from './playerProfile.slice';

/** A dialog of the queue would take the place of the profile, and with it whatever the player is about to do there. */
export const complain = (message: string) => {
  const isShown = readState().modalSystem.modals.at(-1)?.type === ModalTypes.PlayerProfile;
  dispatch(isShown ? setPlayerProfileFailure(message) : addModal({ type: ModalTypes.Error, data: { message } }));
};

export const tellFailure = (error: unknown, route: string, body: unknown = null) => {
  catchHandler(error, route, body);
  if (!movesGate(error)) complain(getErrorMessage(error));
};
