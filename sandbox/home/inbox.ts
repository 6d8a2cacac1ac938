import {
  type Id,
  type NewsEvent,
  type Player,
  type Reward,
  type TrophyClaim,
  type UserEvent,
  UserEventTypes,
  type UserNotice,
} from '../../src/protocol';
import { toUser } from '../server/announcements';
import type { Human } from '../core/people';
import type { World } from '../world';

export type NewsState = Omit<NewsEvent, 'elapsed' | 'activeFor'> & { at: number; protection?: number };
export type EventState = UserEvent;
export type ClaimState = TrophyClaim;
export type NoticeState = UserNotice;

type Without<T, Key extends PropertyKey> = T extends unknown ? Omit<T, Key> : never;

/** Stores news for a player and sends it to his devices. */
export function addNews(
  world: World,
  to: Human,
  news: { type: number; sender: Player; gift?: Reward; damage?: Reward; protection?: number },
  extra: Partial<Parameters<typeof toUser<'NewsEventCreated'>>[3]> = {},
): Id {
  const id = world.nextId('news');
  const { gift = null, damage = null, ...rest } = news;
  to.news.unshift({ ...rest, id, gift, damage, collected: false, at: world.clock.now() });
  toUser(world, to.id, 'NewsEventCreated', {
    newsEventId: id,
    type: news.type,
    sender: news.sender,
    gift: news.gift,
    damage: news.damage,
    ...extra,
  });
  return id;
}

const LIVE_EVENTS: readonly number[] = [
  UserEventTypes.KICKED_OUT,
  UserEventTypes.BECAME_CAPTAIN,
  UserEventTypes.MISSIONS_COMPLETED,
  UserEventTypes.RAFFLE_WON,
  UserEventTypes.APPLICATION_APPROVED,
  UserEventTypes.MEMBER_REQUEST,
];

/** Stores an event until the player acknowledges it. Some types are also sent at once, a member request only that. */
export function addEvent(world: World, to: Human, event: Without<UserEvent, 'id'>): void {
  const userEvent: UserEvent = { ...event, id: world.nextId('event') };
  if (userEvent.type !== UserEventTypes.MEMBER_REQUEST) to.events.push(userEvent);
  if (LIVE_EVENTS.includes(userEvent.type)) toUser(world, to.id, 'UserEventCreated', { userEvent });
}

export function newsEvent(world: World, { at, protection, ...news }: NewsState): NewsEvent {
  return {
    ...news,
    elapsed: world.clock.secondsSince(at),
    ...(protection ? { activeFor: protection } : {}),
  };
}
