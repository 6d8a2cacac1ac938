import type { Id } from '../../src/protocol';
import type { World } from '../world';

/** Whether a player may hear a channel, and whisper on it. */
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
