import {
  dispatch,
  readState,
  resetTeamProfileReducer,
  stateWhenAsked,
  updatePendingTransferRequests,
  updateUserAccountItems,
  useLoad,
  useOnLeave,
} from '../../core';
import type { Squad } from '../../protocol';
import { getSquad } from '../api';
import { captainOf } from '../captainRule';
import {
  setTeamProfileJoinTeamEnabled,
  setTeamProfileRejoinBlocked,
  setTeamProfileSquadPlayers,
  setTeamProfileTeam,
  setTeamProfileTransferRequestPending,
  setTeamProfileTransferRequests,
} from '../teamProfile.slice';

const storeSquad = (squad: Squad) => {
  const { team, squadPlayers, transferRequests = [], transferRequestPending, joinTeamEnabled, rejoinBlocked } = squad;
  const { userAccount, userProfile } = readState();
  dispatch(setTeamProfileSquadPlayers(squadPlayers));
  dispatch(setTeamProfileTeam(team));
  dispatch(setTeamProfileJoinTeamEnabled(joinTeamEnabled));
  dispatch(setTeamProfileRejoinBlocked(rejoinBlocked));
  dispatch(setTeamProfileTransferRequests(transferRequests));
  dispatch(setTeamProfileTransferRequestPending(transferRequestPending));
  if (team.id === userAccount.activeTeam?.id && team.players !== userAccount.activeTeam.players) {
    dispatch(updateUserAccountItems({ activeTeam: { players: team.players } }));
  }
  if (captainOf(squadPlayers) === userProfile.userId) {
    dispatch(updatePendingTransferRequests({ type: 'set', pendingTransferRequests: transferRequests.length }));
  }
};

/** One from before his last decision would bring back whom the captain has kicked. */
const loadSquad = async (teamId: number): Promise<Squad> => {
  const squad = await getSquad(teamId);
  const isOutdated = stateWhenAsked(squad).teamProfile.decisions < readState().teamProfile.decisions;
  return isOutdated ? loadSquad(teamId) : squad;
};

/** Keeps the team's squad in the store while its profile is open. */
export const useSquad = (teamId: number) => {
  useOnLeave(() => dispatch(resetTeamProfileReducer()));
  return useLoad(teamId, { request: () => loadSquad(teamId), onAnswer: storeSquad });
};
