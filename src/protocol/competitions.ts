import type { Id, DateTime, Day } from './values';
import type { Team } from './people';

/** Position: league; date: with "eligible". */
export interface CompetitionEntry {
  id?: Id;
  type: number;
  name: string; // id absent before the competition exists
  details: { status: string; stage?: string; position?: number; date?: DateTime };
}
// status: "not-qualified", "eligible", "qualified-round-N", "eliminated-round-N", "trophy-first-place", "trophy-second-place", "trophy-third-place".
// "eliminated-round-3" means: plays for third place

/** Number: the session. */
export interface CompetitionTraining {
  id: Id;
  number: number;
  type: 1 | 2 | 3;
  date: DateTime;
  startAt: { datetime: DateTime };
  status: 'not-qualified' | 'eligible' | 'qualified';
  finished: boolean;
  hasReward: boolean;
  position: number;
}

export interface RankingTeam {
  position: number;
  team: Pick<Team, 'id' | 'name' | 'logo' | 'flag'>;
  wins: number;
  losses: number;
  winPercent: number;
  avgPoints: number;
}

/** Available: can be opened. */
export interface CompetitionMatch {
  id: Id;
  homeTeamId: Id;
  awayTeamId: Id;
  available: boolean;
  finished: boolean;
  homePoints: number;
  awayPoints: number;
  startAt: { datetime: DateTime };
  thirdPlaceMatch: boolean;
}

/** A league matchday has the same form; rounds ascending, the final before the third-place match. */
export interface Round {
  number: number;
  date: Day;
  matches: CompetitionMatch[];
}

export type TeamMap = Record<string, Pick<Team, 'id' | 'name' | 'logo' | 'flag'>>; // keyed by team id
