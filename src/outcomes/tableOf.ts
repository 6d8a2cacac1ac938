import type { RaceId } from '../core';
import { academyTable, type FlipTable } from '../flip';
import { playTable } from '../matchplay';
import { trainingTable } from '../training';

const nothing = () => undefined;

/** The table whose flip has opened this screen. Reloading is left to the table's own screen. */
export const tableOf = (raceId: RaceId): FlipTable => {
  if ('academyId' in raceId) return academyTable(raceId.academyId, nothing);
  return 'trainingId' in raceId ? trainingTable(nothing) : playTable(raceId.matchId, raceId.playId, nothing);
};
