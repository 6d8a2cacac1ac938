import { dateOf, isSameDay, serverNow } from '../../core';
import type { Round } from '../../protocol';
import { dayOfRound } from '../dayOfRound';

/** The one that the player follows today: the first that still has a match to come, else the last of the day. */
export const currentMatchday = (matchdays: readonly Round[], now = new Date(serverNow())) => {
  const today = matchdays.filter((matchday) => isSameDay(dateOf(dayOfRound(matchday)), now));
  const open = today.find(({ matches }) => matches.some(({ finished }) => !finished));
  return (open ?? today.at(-1))?.number ?? 1;
};
