import { carryOut, type MutationAnswer, readState } from '../../core';
import type { Id, Squad } from '../../protocol';
import { getSquad } from '../api';
import { refuse } from '../refuse';

interface Decision {
  /** Such as "kick". */
  name: string;
  userId: Id;
  request: (teamId: Id) => Promise<MutationAnswer>;
  /** Whether the team is as the captain wants it. */
  holdsIn: (squad: Squad) => boolean;
}

/** What a captain does with a player of the team on show, or with one who wants to join it. Ends with whether it is done. */
export const decide = async ({ name, userId, request, holdsIn }: Decision) => {
  const { id } = readState().teamProfile.team;
  if (!id) return false;
  const done = await carryOut({
    name: `${name} player ${userId} of team ${id}`,
    request: () => request(id),
    hasHappened: async () => holdsIn(await getSquad(id)),
    complain: refuse,
  });
  return !!done;
};
