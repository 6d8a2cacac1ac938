import { carryOut, isDoneInAccount, ModalTypes, openModal, readState, useBusy } from '../../core';
import { joinTeam } from '../api';
import { captainOf } from '../captainRule';
import { enterTeam } from '../enterTeam';
import { refuse } from '../refuse';

const join = async () => {
  const { team, squadPlayers } = readState().teamProfile;
  if (!team.id) return;
  const done = await carryOut({
    name: `join team ${team.id}`,
    sets: 'team',
    request: () => joinTeam(team.id),
    hasHappened: (isAccountNew) => isDoneInAccount(readState().userAccount.activeTeam?.id === team.id, isAccountNew),
    complain: refuse,
  });
  if (!done) return;
  const activeTeam = { ...team, captainUserId: captainOf(squadPlayers) };
  await enterTeam({ activeTeam, banners: done.answer?.banners });
  openModal({ type: ModalTypes.WelcomeTeam, data: { team } });
};

/** Transfers the player to the open team. */
export const useJoinTeamHandler = () => {
  const { isBusy: isLoading, run: onJoin } = useBusy(join);
  return { onJoin, isLoading };
};
