import { CAPTAIN_ROLE, useAppSelector } from '../core';
import type { SquadPlayer } from '../protocol';

export const isCaptain = ({ role }: SquadPlayer) => role === CAPTAIN_ROLE;

/** 0 for a team without one. */
export const captainOf = (squadPlayers: readonly SquadPlayer[]) => squadPlayers.find(isCaptain)?.user.id ?? 0;

/** Whether the team on show is led by the player himself. */
export const useIsManager = () =>
  useAppSelector(({ teamProfile, userProfile }) => captainOf(teamProfile.squadPlayers) === userProfile.userId);

/** A new captain is shown once where he manages his team. */
export const useHasCaptainTooltip = () => {
  const isManager = useIsManager();
  return useAppSelector(({ teamProfile }) => isManager && teamProfile.settingsCaptainTooltip);
};
