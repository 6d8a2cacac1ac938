import {
  dispatch,
  readState,
  resetTeamProfileReducer,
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
  const { teamProfile, userAccount, userProfile } = readState();
  const isCaptain = captainOf(squadPlayers) === userProfile.userId;
  // Whoever has lost the post also loses the pages on which a captain edits his team.
  if (!isCaptain && captainOf(teamProfile.squadPlayers) === userProfile.userId) dispatch(resetTeamProfileReducer());
  dispatch(setTeamProfileSquadPlayers(squadPlayers));
  dispatch(setTeamProfileTeam(team));
  dispatch(setTeamProfileJoinTeamEnabled(joinTeamEnabled));
  dispatch(setTeamProfileRejoinBlocked(rejoinBlocked));
  dispatch(setTeamProfileTransferRequests(transferRequests));
  dispatch(setTeamProfileTransferRequestPending(transferRequestPending));
  if (team.id === userAccount.activeTeam?.id && team.players !== userAccount.activeTeam.players) {
    dispatch(updateUserAccountItems({ activeTeam: { players: team.players } }));
  }
  if (isCaptain) {
    dispatch(updatePendingTransferRequests({ type: 'set', pendingTransferRequests: transferRequests.length }));
  }
};

/** Keeps the team's squad in the store while its profile is open. */
export const useSquad = (teamId: number) => {
  useOnLeave(() => dispatch(resetTeamProfileReducer()));
  return useLoad(teamId, { request: () => getSquad(teamId), onAnswer: storeSquad });
};
