import type { Id } from '../src/protocol';
import type { Clock } from './core/clock';
import type { Club } from './teams/clubs';
import type { CompetitionState } from './competitions/fixtures';
import type { MatchState } from './match/matches';
import type { Human, Person } from './core/people';
import type { Random } from './core/random';
import type { TrainingState } from './training/trainings';

/** How long a round of a training and a play of a match last, in milliseconds. */
export interface Pace {
  round: number;
  play: number;
}

export interface Season {
  number: number;
  startsAt: number; // matchday 1; each further one begins a day later
}

/** All that the server remembers. It lives in memory: a restart begins a new world. */
export interface World {
  clock: Clock;
  random: Random; // the players' luck
  crowd: Random; // what the computer players do in between, so that their clock never changes the players' luck
  season: Season;
  pace: Pace;
  selectionDay: number; // the matchday on which the national teams last looked for players
  people: Map<Id, Person>;
  humans: Map<Id, Human>;
  sessions: Map<string, Id>;
  deviceCohorts: Map<string, number>;
  clubs: Map<Id, Club>;
  competitions: Map<Id, CompetitionState>;
  matches: Map<Id, MatchState>;
  trainings: Map<Id, TrainingState>;
  connections: Map<Id, number>; // ready connections of each player who is online
  announce: (channel: string, event: string, data: unknown) => void;
  nextId: (sequence: Sequence) => Id;
}

type Sequence =
  | 'person'
  | 'team'
  | 'event' // user events, trophy claims and MVP prizes
  | 'notice'
  | 'news'
  | 'message'
  | 'academy'
  | 'training'
  | 'competition'
  | 'match'
  | 'play'
  | 'offer';

export function idSequences(): World['nextId'] {
  const last = new Map<Sequence, Id>();
  return (sequence) => {
    const id = (last.get(sequence) ?? 0) + 1;
    last.set(sequence, id);
    return id;
  };
}
