import { MessageTypes, UserEventTypes } from '../../src/protocol';
import { postMessage } from '../chat/chatMessages';
import { addEvent } from '../home/inbox';
import type { Human } from '../core/people';
import type { World } from '../world';

const SELECTED_FROM = 15;

export function joinNationalTeam(world: World, human: Human): void {
  const team = [...world.clubs.values()].find(({ national, flag }) => national && flag === human.flag);
  if (!team || human.nationalTeamId !== 0 || team.members.size >= team.maxPlayers) return;
  team.members.add(human.id);
  human.nationalTeamId = team.id;
  postMessage(world, team, { type: MessageTypes.JOINED, user: human });
  const { id, name, flag } = team;
  addEvent(world, human, { type: UserEventTypes.CALLED_UP, team: { id, name, flag } });
}

/** Once a matchday, good players join the national team of their country. */
export function selectPlayers(world: World): void {
  for (const human of world.humans.values()) {
    if (human.academy.level === 4 && human.level >= SELECTED_FROM) joinNationalTeam(world, human);
  }
}
