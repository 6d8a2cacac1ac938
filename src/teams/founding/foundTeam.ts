import {
  addModal,
  clearAllModals,
  dispatch,
  ModalTypes,
  readState,
  requestAccount,
  resetTakeOverTeamReducer,
  setTakeOverTeamError,
  showRefusal,
  tellFailure,
  toggleTakeOverTeamEditLogo,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { updateLogoEditorItems } from '../../emblems';
import { resetHomeScreenReducer } from '../../home';
import { setItem } from '../../platform/storage';
import { takeOverTeam, validateTeamName } from '../api';
import { refusedTeamName } from './teamName';

/** What every new team's logo begins with. */
const FIRST_LOGO = {
  shape: 1,
  pattern: 1,
  symbol: 1,
  shapeColor: 1,
  patternColor: 2,
  symbolColor: 3,
  outlineColor: 1,
};

/** Asks whether the name is free, and leads on to the logo. */
export const checkNewTeam = async () => {
  const { name } = readState().takeOverTeam;
  try {
    const answer = await validateTeamName(name);
    if (answer.success) {
      dispatch(updateLogoEditorItems(FIRST_LOGO));
      dispatch(toggleTakeOverTeamEditLogo(true));
      return;
    }
    const wrongName = refusedTeamName(answer.type);
    if (wrongName) dispatch(setTakeOverTeamError(wrongName));
    else showRefusal(answer);
  } catch (error) {
    tellFailure(error, 'teams/take-over/validate', { name });
  }
};

/** Pays for the team; the player leads it from then on. */
export const foundTeam = async () => {
  const { logoEditor: logo, takeOverTeam: form, userProfile } = readState();
  const { name, status, minRequiredLevel } = form;
  const wanted = { logo, name, status, minRequiredLevel };
  try {
    const answer = await takeOverTeam(wanted);
    if (!answer.success) {
      if (answer.type === 'no-hard-currency') {
        dispatch(addModal({ type: ModalTypes.NoHardCurrency, data: { okButton: true } }));
      } else showRefusal(answer);
      return;
    }
    const { team, hardCurrency } = answer;
    dispatch(clearAllModals());
    dispatch(updateUserAccountItems({ activeTeam: { ...team, captainUserId: userProfile.userId }, hardCurrency }));
    setItem('userTeamId', String(team.id)).catch(() => undefined);
    dispatch(resetTakeOverTeamReducer());
    dispatch(updateUserProfileItems({ userTeamId: team.id }));
    dispatch(resetHomeScreenReducer());
  } catch (error) {
    // The team may stand, and the gold be spent.
    requestAccount();
    tellFailure(error, 'teams/take-over', wanted);
  }
};
