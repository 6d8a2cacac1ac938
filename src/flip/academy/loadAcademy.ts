import { addLadderPossession, dispatch, readState } from '../../core';
import type { Academy, Id } from '../../protocol';
import { setAcademyScreenAcademy, setAcademyScreenPlayers } from '../academyScreen.slice';
import { betweenFlips, flyingPossession } from '../cycle/betweenFlips';
import { getAcademy } from './api';

export const loadAcademy = (academyId: Id) => betweenFlips({ academyId }, () => getAcademy(academyId));

/** Without possession that is still flying: it is added when it lands. */
export const storeAcademy = ({ academy: { players, ...academy } }: { academy: Academy }) => {
  const state = readState();
  const flying = flyingPossession(state, state.academyScreen.outcomeInfo);
  const { userId } = state.userProfile;
  dispatch(setAcademyScreenPlayers(flying > 0 ? addLadderPossession(players, userId, -flying) : players));
  dispatch(setAcademyScreenAcademy(academy));
};
