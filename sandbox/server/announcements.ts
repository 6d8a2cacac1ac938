import type {
  Id,
  MatchChannelEvents,
  TeamChannelEvents,
  TrainingChannelEvents,
  UserChannelEvents,
} from '../../src/protocol';
import type { World } from '../world';

const announcerOn =
  <Events>(channel: string) =>
  <Event extends keyof Events & string>(world: World, id: Id, event: Event, data: Events[Event]) =>
    world.announce(`${channel}.${id}`, event, data);

export const toUser = announcerOn<UserChannelEvents>('private-user');
export const toTeam = announcerOn<TeamChannelEvents>('private-team');
export const toTraining = announcerOn<TrainingChannelEvents>('presence-training');
export const toMatch = announcerOn<MatchChannelEvents>('presence-match');
