import type { Id, Sec, DateTime } from './values';
import type { Reward } from './balances';
import type { TrainingType } from './kinds';
import type { EitherTeam, NamedTeam, Player, RankedPlayer } from './people';

export interface HomeAcademy {
  id: Id;
  level: 1 | 2 | 3;
  finished: boolean;
  collected: boolean;
  reward?: Reward;
}

export interface Academy {
  finished: boolean;
  players: { user: RankedPlayer; possession: number; position: number }[]; // ten, the player among them
}

export interface Training {
  id: Id;
  type: TrainingType;
  round: number;
  roundEndsIn: Sec; // round r of 1 to 5 ends by closing court r
  finished: boolean;
  startAt: { datetime: DateTime };
}

export interface TrainingPlayer {
  user: RankedPlayer;
  possession: number;
  position: number; // 1 to 50
  eliminated: boolean;
  isBot: boolean;
}

export interface CourtLevelUp {
  court: 2 | 3 | 4 | 5;
  reward: Reward;
}

export interface HomeTraining {
  id: Id | 0; // 0: the player's own qualifier, opened by "training/qualifier"
  type: TrainingType;
  startAt: { datetime: DateTime };
  finished: boolean;
  hasReward: boolean;
  position?: number;
}

/** Only the keys sent change. */
export interface MvpAlerts {
  newTier?: boolean;
  hasUncollectedRankingsReward?: boolean;
  uncollectedTierRewards?: boolean; // of the previous season
}

export interface MatchOf<Teams extends NamedTeam> {
  id: Id;
  homeTeam: Teams;
  awayTeam: Teams;
  homePoints: number;
  awayPoints: number;
  startAt: { datetime: DateTime };
  finished: boolean;
  competition: { type: number; name: string; stage?: string }; // name: a translation key; stage "groups" in a group stage
  // 0 and false, or left out, where they have no meaning
  matchday: number;
  round: number;
  thirdPlaceMatch: boolean;
  liveMatchGift?: Reward; // energy; in every load until collected
}

export type Match = MatchOf<EitherTeam & { teamLevel: number }>;

/** National teams play the World Nations Cup, clubs all others. */
export interface HomeMatch extends MatchOf<NamedTeam> {
  hasReward: boolean;
  showRewardAlert: boolean;
}

/** One or two a side, exactly one of them flagged. */
export interface PlayPlayer {
  user: Player;
  possession: number;
  isMainPlayer: boolean;
}

/** One number a shot: 0, 2 or 3; shooters of the leading side only. */
export interface Throw {
  user: Player;
  points: number[];
}

interface PlayOf<Players> {
  id: Id;
  number: number; // 1 to 12, overtime from 13
  finished: boolean;
  endsIn: Sec;
  homePossession: number;
  awayPossession: number;
  homePlayers: Players[];
  awayPlayers: Players[];
  throws: Throw[];
  numberOfThrows?: number;
}

/** "matches/{id}": supporters by id. */
export interface MatchPlaySummary extends PlayOf<Omit<PlayPlayer, 'isMainPlayer'>> {
  rankings: { home: Id[]; away: Id[] };
}

/** "matches/{id}/play/{playId}": full entries. */
export interface MatchPlay extends PlayOf<PlayPlayer> {
  rankings: { home: Supporter[]; away: Supporter[] };
}

/** Never also a main player. */
export interface Supporter {
  user: Player;
  possession: number;
}

export interface PlayStory {
  playId: Id;
  homePoints: number;
  awayPoints: number; // totals of the match, not of the play
  homePossession: number;
  awayPossession: number;
  throws: Throw[];
  hasOvertimePlays: boolean;
}
