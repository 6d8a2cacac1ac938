import { dispatch, readState } from '../core';
import { countTeamDecision } from './teamProfile.slice';

/** Shows at once what the player has decided about a team, if its profile is still open. */
export const showInProfile = (teamId: number, show: () => void) => {
  if (readState().teamProfile.team.id !== teamId) return;
  dispatch(countTeamDecision());
  show();
};
