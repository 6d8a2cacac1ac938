import type { Id } from '../src/protocol';
import type { Clock } from './core/clock';
import type { Club } from './teams/clubs';
import type { CompetitionState } from './competitions/fixtures';
import type { MatchState } from './match/matches';
import type { Human, Person } from './core/people';
import type { Random } from './core/random';
import type { TrainingState } from './training/trainings';

/** How long a round of a training and a play of a match last, in milliseconds. */
interface Pace {
  round: number;
  play: number;
}

export interface Season {
  number: number;
  startsAt: number; // when matchday 1 begins; each matchday lasts a day
}

/** Everything the server knows. It is kept in memory, so a restart creates a new world. */
export interface World {
  clock: Clock;
  random: Random; // for what real players do
  crowd: Random; // for what computer players do, so that they do not change the results of real ones
  season: Season;
  pace: Pace;
  selectionDay: number; // the last matchday on which the national teams have chosen players
  people: Map<Id, Person>;
  humans: Map<Id, Human>;
  sessions: Map<string, Id>;
  deviceCohorts: Map<string, number>;
  clubs: Map<Id, Club>;
  competitions: Map<Id, CompetitionState>;
  matches: Map<Id, MatchState>;
  lastSeasons: MatchState[][]; // all matches of the two seasons before this one
  trainings: Map<Id, TrainingState>;
  connections: Map<Id, number>; // number of ready connections, for each player who is online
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
