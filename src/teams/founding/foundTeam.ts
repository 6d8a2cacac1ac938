import {
  carryOut,
  changesOf,
  dispatch,
  isDoneInAccount,
  ModalTypes,
  type Page,
  readState,
  type Refusal,
  showRefusal,
  tellFailure,
  thisPage,
  updateUserAccountItems,
} from '../../core';
import { updateLogoEditorItems } from '../../emblems';
import type { PostRoutes } from '../../protocol';
import { takeOverTeam, validateTeamName } from '../api';
import { enterTeam } from '../enterTeam';
import { inTurn } from '../inTurn';
import { resetTakeOverTeamReducer, setTakeOverTeamError, toggleTakeOverTeamEditLogo } from '../takeOverTeam.slice';
import { refusedTeamName } from './teamName';

/** In gold. */
export const TAKE_OVER_TEAM_PRICE = 20;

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
      // A captain may be editing his team's logo meanwhile.
      if (!page.isInFront()) return;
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

/** Buys the team and makes the player its captain. Whatever he changes in the form while he pays, he founds one team. */
export const foundTeam = async () => {
  const { logoEditor: logo, takeOverTeam: form, userProfile } = readState();
  const { name, status, minRequiredLevel } = form;
  const ownTeam = () => readState().userAccount.activeTeam;
  const changes = changesOf([], TAKE_OVER_TEAM_PRICE);
  const enter = async (answer?: PostRoutes['teams/take-over'][1]) => {
    const team = answer?.team ?? ownTeam();
    if (!team) return;
    dispatch(resetTakeOverTeamReducer());
    const activeTeam = { ...team, captainUserId: userProfile.userId };
    dispatch(updateUserAccountItems({ hardCurrency: answer?.hardCurrency }, changes));
    await enterTeam({ activeTeam });
  };
  const done = await carryOut({
    name: 'found a team',
    request: () => inTurn(() => takeOverTeam({ logo, name, status, minRequiredLevel })),
    changes,
    hasHappened: (isAccountNew) => isDoneInAccount(ownTeam()?.name.trim() === name.trim(), isAccountNew),
    addsUp: 'costly',
    complain,
    onLate: (answer) => void enter(answer),
  });
  if (done) await enter(done.answer);
};
