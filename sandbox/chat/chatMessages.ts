import type { ChatMessage, Id } from '../../src/protocol';
import { toTeam } from '../server/announcements';
import type { Club } from '../teams/clubs';
import type { Person } from '../core/people';
import { player } from '../core/people';
import type { World } from '../world';

export interface StoredMessage {
  id: Id;
  type: number;
  content: string;
  userId: Id | 0;
  data?: ChatMessage['data'];
  at: number;
}

export const chatMessage = (world: World, { at, userId, ...message }: StoredMessage): ChatMessage => {
  const author = world.people.get(userId);
  return { ...message, user: author ? player(author) : null, elapsed: world.clock.secondsSince(at) };
};

const KEPT = 300;

/** Stores a message and tells the team, its author included. */
export function postMessage(
  world: World,
  club: Club,
  message: { type: number; user: Person | null; content?: string; data?: ChatMessage['data'] },
): ChatMessage {
  const stored: StoredMessage = {
    id: world.nextId('message'),
    type: message.type,
    content: message.content ?? '',
    userId: message.user?.id ?? 0,
    at: world.clock.now(),
    ...(message.data ? { data: message.data } : {}),
  };
  club.messages.push(stored);
  if (club.messages.length > KEPT) club.messages.shift();
  const sent = chatMessage(world, stored);
  toTeam(world, club.id, 'TeamChatMessagePosted', { message: sent });
  return sent;
}
