import type { Id } from '../../src/protocol';
import type { Human } from '../core/people';
import type { World } from '../world';

const FOR_GOOD = 4;

/** The player's ban, unless it has expired. */
export const banOf = ({ clock }: World, { ban }: Human) =>
  ban && (ban.type === FOR_GOOD || Date.parse(ban.expiresAt) > clock.now()) ? ban : undefined;

/** Whether a player may listen to a channel and send messages on it. */
export function mayJoin(world: World, playerId: Id, channel: string): boolean {
  const [, kind, digits] = /^(private-user|private-team|presence-training|presence-match)\.(\d+)$/.exec(channel) ?? [];
  const id = Number(digits);
  switch (kind) {
    case 'private-user':
      return id === playerId;
    case 'private-team':
      return world.clubs.get(id)?.members.has(playerId) ?? false;
    case 'presence-training':
      return world.trainings.get(id)?.entrants.has(playerId) ?? false;
    case 'presence-match':
      return world.matches.has(id);
    default:
      return /^online-presence\/(user|team)\/\d+$/.test(channel);
  }
}
