import { dispatch, showRefusal } from '../core';
import { setTeamProfileConfirmApply, setTeamProfileConfirmTransfer, updateTeamProfile } from './teamProfile.slice';

/** Whoever is refused has seen a team that has changed meanwhile: its open profile loads again, without what it asked. */
export const refuse = (answer: Parameters<typeof showRefusal>[0]) => {
  showRefusal(answer);
  dispatch(setTeamProfileConfirmTransfer(false));
  dispatch(setTeamProfileConfirmApply(false));
  dispatch(updateTeamProfile());
};
