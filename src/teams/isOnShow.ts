import { readState } from '../core';

/** Whether the profile of this team is still open, for answers that may arrive late. */
export const isOnShow = (teamId: number) => readState().teamProfile.team.id === teamId;
