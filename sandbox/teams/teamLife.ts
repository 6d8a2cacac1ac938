import { MessageTypes } from '../../src/protocol';
import { postMessage } from '../chat/chatMessages';
import { MINUTE, SECOND } from '../core/clock';
import { captainOf, membersOf } from './clubs';
import { approve, whyNotMove } from './teamMoves';
import type { World } from '../world';

const CAPTAIN_ANSWERS_AFTER = 20 * SECOND;
const SOMEBODY_WRITES_EVERY = 4 * MINUTE;

const REMARKS = [
  'Nice one!',
  'I just added some possession, your turn',
  'Who takes the next play?',
  'We need more energy in the live play',
  'Great team spirit today',
  'See you at the next training',
];

/** Computer captains answer applications after a while. Real captains answer them themselves. */
export function advanceRequests(world: World): void {
  const now = world.clock.now();
  for (const club of world.clubs.values()) {
    for (const [userId, { madeAt, until }] of club.requests) {
      const person = world.people.get(userId);
      if (!person || until <= now) club.requests.delete(userId);
      else if (captainOf(world, club)?.bot && madeAt + CAPTAIN_ANSWERS_AFTER <= now) {
        if (whyNotMove(world, person, club)) club.requests.delete(userId);
        else approve(world, person, club);
      }
    }
  }
}

export function chatter(world: World, elapsed: number): void {
  const { crowd: random } = world;
  const teams = new Set([...world.humans.values()].flatMap(({ clubId }) => world.clubs.get(clubId) ?? []));
  for (const club of teams) {
    if (!random.chance(elapsed / SOMEBODY_WRITES_EVERY)) continue;
    const bots = membersOf(world, club).filter(({ bot }) => bot);
    if (bots.length > 0)
      postMessage(world, club, { type: MessageTypes.WRITTEN, user: random.pick(bots), content: random.pick(REMARKS) });
  }
}
