import {
  carryOut,
  dispatch,
  isDoneInAccount,
  ModalTypes,
  type Page,
  readState,
  type Refusal,
  showRefusal,
  tellFailure,
  thisPage,
} from '../../core';
import { updateLogoEditorItems } from '../../emblems';
import { takeOverTeam, validateTeamName } from '../api';
import { enterTeam } from '../enterTeam';
import { resetTakeOverTeamReducer, setTakeOverTeamError, toggleTakeOverTeamEditLogo } from '../takeOverTeam.slice';
import { refusedTeamName } from './teamName';

/** The initial logo in the editor. */
const FIRST_LOGO = {
  shape: 1,
  pattern: 1,
  symbol: 1,
  shapeColor: 1,
  patternColor: 2,
  symbolColor: 3,
  outlineColor: 1,
};

/** Validates the name and opens the logo step, unless the player has changed the name or left meanwhile. */
export const checkNewTeam = async () => {
  const page = thisPage();
  const { name } = readState().takeOverTeam;
  const isWanted = () => readState().takeOverTeam.name === name;
  try {
    const answer = await validateTeamName(name);
    if (!isWanted()) return;
    if (answer.success) {
      dispatch(updateLogoEditorItems(FIRST_LOGO));
      dispatch(toggleTakeOverTeamEditLogo(true));
      return;
    }
    const wrongName = refusedTeamName(answer.type);
    if (wrongName) dispatch(setTakeOverTeamError(wrongName));
    else showRefusal(answer, page);
  } catch (error) {
    if (isWanted()) tellFailure(error, 'teams/take-over/validate', page, { name });
  }
};

const complain = (refusal: Refusal, page: Page) => {
  if (refusal.type !== ModalTypes.NoHardCurrency) showRefusal(refusal, page);
  // Without a link to the shop, which would lead the player away from the form.
  else page.open({ type: ModalTypes.NoHardCurrency, data: { okButton: true } });
};

/** Buys the team and makes the player its captain. */
export const foundTeam = async () => {
  const { logoEditor: logo, takeOverTeam: form, userProfile } = readState();
  const { name, status, minRequiredLevel } = form;
  const ownTeam = () => readState().userAccount.activeTeam;
  const done = await carryOut({
    name: `found ${name}`,
    sets: 'team',
    request: () => takeOverTeam({ logo, name, status, minRequiredLevel }),
    hasHappened: (isAccountNew) => isDoneInAccount(ownTeam()?.name.trim() === name.trim(), isAccountNew),
    complain,
  });
  const { team = ownTeam(), hardCurrency } = done?.answer ?? {};
  if (!done || !team) return;
  dispatch(resetTakeOverTeamReducer());
  await enterTeam({ activeTeam: { ...team, captainUserId: userProfile.userId }, hardCurrency });
};
