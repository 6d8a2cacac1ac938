import { dispatch, showRefusal } from '../core';
import { setTeamProfileConfirmApply, setTeamProfileConfirmTransfer } from './teamProfile.slice';

/** Whoever is refused has seen a team that has changed meanwhile: what its open profile asked is closed. */
export const refuse = (answer: Parameters<typeof showRefusal>[0]) => {
  showRefusal(answer);
  dispatch(setTeamProfileConfirmTransfer(false));
  dispatch(setTeamProfileConfirmApply(false));
};
