import type {
  Id,
  MatchChannelEvents,
  TeamChannelEvents,
  TrainingChannelEvents,
  UserChannelEvents,
} from '../src/protocol';
import type { World } from './world';

export function toUser<Event extends keyof UserChannelEvents>(
  world: World,
  id: Id,
  event: Event,
  data: UserChannelEvents[Event],
): void {
  world.announce(`private-user.${id}`, event, data);
}

export function toTeam<Event extends keyof TeamChannelEvents>(
  world: World,
  id: Id,
  event: Event,
  data: TeamChannelEvents[Event],
): void {
  world.announce(`private-team.${id}`, event, data);
}

export function toTraining<Event extends keyof TrainingChannelEvents>(
  world: World,
  id: Id,
  event: Event,
  data: TrainingChannelEvents[Event],
): void {
  world.announce(`presence-training.${id}`, event, data);
}

export function toMatch<Event extends keyof MatchChannelEvents>(
  world: World,
  id: Id,
  event: Event,
  data: MatchChannelEvents[Event],
): void {
  world.announce(`presence-match.${id}`, event, data);
}
