import type {
  Id,
  MatchChannelEvents,
  SessionWhisper,
  TeamChannelEvents,
  TrainingChannelEvents,
  UserChannelEvents,
} from '../../protocol';
import { client } from './client';

// Each gives the channel that is held, or joins it.

export const userChannel = (id: Id) => client.private<UserChannelEvents, SessionWhisper>(`user.${id}`);
export const teamChannel = (id: Id) => client.private<TeamChannelEvents, never>(`team.${id}`);
export const trainingChannel = (id: Id) => client.join<TrainingChannelEvents, never>(`training.${id}`);
export const matchChannel = (id: Id) => client.join<MatchChannelEvents, never>(`match.${id}`);
