import { addNews } from '../home/inbox';
import { player as shown, type Human } from '../core/people';
import type { World } from '../world';

const FACEBOOK = 1;

/** Players who have both linked their Facebook account know each other here. */
export const friendsOf = (world: World, human: Human): Human[] =>
  human.linked?.platform === FACEBOOK
    ? [...world.humans.values()].filter(({ id, linked }) => id !== human.id && linked?.platform === FACEBOOK)
    : [];

/** A friend's success is news with a gift: 4 reached level 10, 7 got the MVP pass. */
export function tellFriends(world: World, human: Human, type: 4 | 7): void {
  for (const friend of friendsOf(world, human)) {
    addNews(world, friend, { type, sender: shown(human), gift: { type: 'energy', amount: 5 } });
  }
}
