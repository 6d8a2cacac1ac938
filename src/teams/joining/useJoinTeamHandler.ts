import { useRef, useState } from 'react';
import {
  addModal,
  clearAllModals,
  dispatch,
  ModalTypes,
  readState,
  requestAccount,
  tellFailure,
  TesselWS,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { resetHomeScreenReducer } from '../../home';
import { setItem } from '../../platform/storage';
import type { Banner, Team } from '../../protocol';
import { joinTeam } from '../api';
import { captainOf } from '../captainRule';
import { refuse } from '../refuse';

/** The player belongs to the team from now on, and the game starts anew with it. */
const enterTeam = async (team: Team, captainUserId: number, banners: Banner[]) => {
  // The account brings the team to the next start in any case.
  await setItem('userTeamId', String(team.id)).catch(() => undefined);
  dispatch(updateUserAccountItems({ activeTeam: { ...team, captainUserId }, banners }));
  TesselWS.disconnect();
  void TesselWS.connect();
  dispatch(clearAllModals());
  dispatch(addModal({ type: ModalTypes.WelcomeTeam, data: { team } }));
  dispatch(updateUserProfileItems({ userTeamId: team.id }));
  dispatch(resetHomeScreenReducer());
};

/** Whether the player is in the team now. */
const join = async () => {
  const { team, squadPlayers } = readState().teamProfile;
  if (!team.id) return false;
  try {
    const answer = await joinTeam(team.id);
    if (answer.success) {
      await enterTeam(team, captainOf(squadPlayers), answer.banners);
      return true;
    }
    refuse(answer);
  } catch (error) {
    tellFailure(error, `teams/${team.id}/join`);
  }
  // A lost answer may have been a yes, and the next try is refused then.
  requestAccount();
  return false;
};

/** Moves the player into the team on show. */
export const useJoinTeamHandler = () => {
  const [isLoading, setIsLoading] = useState(false);
  const isBusy = useRef(false);
  const onJoin = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsLoading(true);
    // Whoever has joined leaves this view; until it is gone it takes no press.
    isBusy.current = await join();
    setIsLoading(isBusy.current);
  };
  return { onJoin, isLoading };
};
