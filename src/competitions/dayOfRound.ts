import type { Round } from '../protocol';

/** By the start of a match, since the server's date may differ from the player's. */
export const dayOfRound = ({ date, matches }: Pick<Round, 'date' | 'matches'>) => matches[0]?.startAt.datetime ?? date;
