import type { ActiveTeam, Id } from '../protocol';

/** In a squad and in a player's profile; everyone else is 0. */
export const CAPTAIN_ROLE = 1;

/** Whether this player leads the team now. */
export const isCaptainOf = (team: ActiveTeam | null, userId: Id = 0) => userId > 0 && team?.captainUserId === userId;
