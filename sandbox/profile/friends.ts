import { addNews } from '../home/inbox';
import { player as shown, type Human } from '../core/people';
import type { World } from '../world';

export const facebookOf = (account: string) => ({
  account,
  picture: `https://pictures.sandbox.invalid/${encodeURIComponent(account)}.png`,
});

/** Players who have both connected Facebook know each other here. */
export const friendsOf = (world: World, human: Human): Human[] =>
  human.facebook ? [...world.humans.values()].filter(({ id, facebook }) => id !== human.id && facebook) : [];

/** A friend's success is news with a gift: 4 reached level 10, 7 got the MVP pass. */
export function tellFriends(world: World, human: Human, type: 4 | 7): void {
  for (const friend of friendsOf(world, human)) {
    addNews(world, friend, { type, sender: shown(human), gift: { type: 'energy', amount: 5 } });
  }
}
