import {
  addModal,
  awaitAccount,
  clearAllModals,
  dispatch,
  mayHaveCounted,
  ModalTypes,
  readState,
  showRefusal,
  tellFailure,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { updateLogoEditorItems } from '../../emblems';
import { resetHomeScreenReducer } from '../../home';
import { setItem } from '../../platform/storage';
import type { Id } from '../../protocol';
import { takeOverTeam, validateTeamName } from '../api';
import { resetTakeOverTeamReducer, setTakeOverTeamError, toggleTakeOverTeamEditLogo } from '../takeOverTeam.slice';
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

const enterNewTeam = (teamId: Id) => {
  dispatch(clearAllModals());
  setItem('userTeamId', String(teamId)).catch(() => undefined);
  dispatch(resetTakeOverTeamReducer());
  dispatch(updateUserProfileItems({ userTeamId: teamId }));
  dispatch(resetHomeScreenReducer());
};

/** An answer that got lost, or a request that the phone has sent twice, may hide a team that stands and is paid for. */
const entersFoundedTeam = async (name: string) => {
  await awaitAccount();
  const { activeTeam } = readState().userAccount;
  if (activeTeam?.name.trim() !== name.trim()) return false;
  enterNewTeam(activeTeam.id);
  return true;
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
      } else if (!(await entersFoundedTeam(name))) showRefusal(answer);
      return;
    }
    const { team, hardCurrency } = answer;
    dispatch(updateUserAccountItems({ activeTeam: { ...team, captainUserId: userProfile.userId }, hardCurrency }));
    enterNewTeam(team.id);
  } catch (error) {
    if (mayHaveCounted(error) && (await entersFoundedTeam(name))) return;
    tellFailure(error, 'teams/take-over', wanted);
  }
};
