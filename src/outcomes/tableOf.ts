import type { FlipPlace } from '../core';
import { academyTable, type FlipTable } from '../flip';
import { playTable } from '../matchplay';
import { trainingTable } from '../training';

const nothing = () => undefined;

/** The table whose flip has opened this screen. Reloading is left to the table's own screen. */
export const tableOf = (place: FlipPlace): FlipTable => {
  if ('academyId' in place) return academyTable(place.academyId, nothing);
  return 'trainingId' in place ? trainingTable(nothing) : playTable(place.matchId, place.playId, nothing);
};
