import type { Round } from '../protocol';

/** When it is played where the player is: the server's own day may be another one there. */
export const dayOfRound = ({ date, matches }: Pick<Round, 'date' | 'matches'>) => matches[0]?.startAt.datetime ?? date;
