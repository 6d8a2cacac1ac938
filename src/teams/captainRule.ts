import { CAPTAIN_ROLE, useAppSelector } from '../core';
import type { SquadPlayer } from '../protocol';

export const isCaptain = ({ role }: SquadPlayer) => role === CAPTAIN_ROLE;

/** The captain's id, or 0. */
export const captainOf = (squadPlayers: readonly SquadPlayer[]) => squadPlayers.find(isCaptain)?.user.id ?? 0;

/** The squad after a change of captain. */
export const ledBy = (captainId: number, squadPlayers: readonly SquadPlayer[]) =>
  squadPlayers.map((player) => ({ ...player, role: player.user.id === captainId ? CAPTAIN_ROLE : 0 }));

/** Whether the player is the captain of the team whose profile is open. */
export const useIsManager = () =>
  useAppSelector(({ teamProfile, userProfile }) => captainOf(teamProfile.squadPlayers) === userProfile.userId);

/** Whether to show a new captain, once, where he manages his team. */
export const useHasCaptainTooltip = () => {
  const isManager = useIsManager();
  return useAppSelector(({ teamProfile }) => isManager && teamProfile.settingsCaptainTooltip);
};
