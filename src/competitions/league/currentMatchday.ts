import { dateOf, isSameDay, serverNow } from '../../core';
import type { Round } from '../../protocol';
import { dayOfRound } from '../dayOfRound';

/** Today's first matchday with an unfinished match, else today's last one. */
export const currentMatchday = (matchdays: readonly Round[], now = new Date(serverNow())) => {
  const today = matchdays.filter((matchday) => isSameDay(dateOf(dayOfRound(matchday)), now));
  const open = today.find(({ matches }) => matches.some(({ finished }) => !finished));
  return (open ?? today.at(-1))?.number ?? 1;
};
