import { useAppSelector } from '../core';
import type { SquadPlayer } from '../protocol';

const CAPTAIN = 1;

export const isCaptain = ({ role }: SquadPlayer) => role === CAPTAIN;

/** 0 for a team without one. */
export const captainOf = (squadPlayers: readonly SquadPlayer[]) => squadPlayers.find(isCaptain)?.user.id ?? 0;

/** Whether the team on show is led by the player himself. */
export const useIsCaptain = () =>
  useAppSelector(({ teamProfile, userProfile }) => captainOf(teamProfile.squadPlayers) === userProfile.userId);

/** A new captain is shown once where he manages his team. */
export const useHasCaptainTooltip = () => {
  const isCaptain = useIsCaptain();
  return useAppSelector(({ teamProfile }) => isCaptain && teamProfile.settingsCaptainTooltip);
};
