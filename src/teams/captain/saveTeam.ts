import {
  addModal,
  dispatch,
  ModalTypes,
  readState,
  removeModalByType,
  showRefusal,
  tellFailure,
  updateUserAccountItems,
} from '../../core';
import { resetHomeScreenReducer } from '../../home';
import { saveTeamDetails, type TeamDetails } from '../api';
import { refusedTeamName } from '../founding/teamName';

/** Changes the player's own team, and shows it anew. Answers with what the server finds wrong with the name. */
export const saveTeam = async (changes: TeamDetails): Promise<string> => {
  const { activeTeam } = readState().userAccount;
  if (!activeTeam) return '';
  try {
    const answer = await saveTeamDetails(activeTeam.id, changes);
    if (!answer.success) {
      const wrongName = refusedTeamName(answer.type);
      if (!wrongName) showRefusal(answer);
      return wrongName;
    }
    dispatch(updateUserAccountItems({ activeTeam: changes }));
    dispatch(removeModalByType(ModalTypes.TeamProfile));
    dispatch(addModal({ type: ModalTypes.TeamProfile }));
    dispatch(resetHomeScreenReducer());
  } catch (error) {
    tellFailure(error, `teams/${activeTeam.id}/details`, changes);
  }
  return '';
};
