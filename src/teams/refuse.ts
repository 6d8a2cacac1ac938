import { dispatch, showRefusal } from '../core';
import { setTeamProfileConfirmApply, setTeamProfileConfirmTransfer } from './teamProfile.slice';

/** Shows a refusal and closes the profile's confirmations: they are stale, since the team has changed. */
export const refuse = (answer: Parameters<typeof showRefusal>[0]) => {
  showRefusal(answer);
  dispatch(setTeamProfileConfirmTransfer(false));
  dispatch(setTeamProfileConfirmApply(false));
};
