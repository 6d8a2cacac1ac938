import { readState } from '../core';

/** Whether the answer that has arrived is still about the team whose profile is open. */
export const isOnShow = (teamId: number) => readState().teamProfile.team.id === teamId;
