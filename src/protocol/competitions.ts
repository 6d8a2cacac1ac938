import type { Id, DateTime, Day } from './values';
import type { TrainingType } from './kinds';
import type { NamedTeam } from './people';

export interface CompetitionEntry {
  id?: Id; // absent before the competition exists
  type: number;
  name: string;
  details: {
    // "not-qualified", "eligible", "qualified-round-N", "eliminated-round-N", "trophy-first-place", "trophy-second-place",
    // "trophy-third-place"; "eliminated-round-3" means: plays for third place
    status: string;
    stage?: string;
    position?: number; // in a league
    date?: DateTime; // with "eligible"
  };
}

export interface CompetitionTraining {
  id: Id | 0; // 0: the player's own qualifier
  number: number; // of the session
  type: TrainingType;
  date: DateTime;
  startAt: { datetime: DateTime };
  status: 'not-qualified' | 'eligible' | 'qualified';
  finished: boolean;
  hasReward: boolean;
  position?: number;
}

export interface RankingTeam {
  position: number;
  team: NamedTeam;
  wins: number;
  losses: number;
  winPercent: number;
  avgPoints: number;
}

export interface CompetitionMatch {
  id: Id;
  homeTeamId: Id;
  awayTeamId: Id;
  available: boolean; // can be opened
  finished: boolean;
  homePoints: number;
  awayPoints: number;
  startAt: { datetime: DateTime };
  thirdPlaceMatch?: boolean; // not in a league
}

/** A league matchday has the same form; rounds ascending, the final before the third-place match. */
export interface Round {
  number: number;
  date: Day;
  matches: CompetitionMatch[];
}

export type TeamMap = Record<string, NamedTeam>; // keyed by team id
