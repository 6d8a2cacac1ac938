import type { Id, Sec, Country } from './values';

/** Colours go from 1 to 16. */
export interface Shirt {
  shirtNumber: string; // at most two digits, may be ""
  pattern: number; // from 1
  mainColor: number;
  secondaryColor: number;
  textColor: number;
  backgroundColor: number;
}

/** Colours go from 1 to 16. */
export interface Logo {
  shape: number; // 1 to 15
  pattern: number; // 1 to 10, 1 is none
  symbol: number; // from 1
  shapeColor: number;
  patternColor: number;
  symbolColor: number;
  outlineColor: number;
}

export type UserAvatar = { type: 'json'; data: Shirt } | { type: 'uri'; data: string }; // "avatar_default" or a picture's address

export interface Player {
  id: Id;
  playerUsername: string;
  avatar: UserAvatar;
}

export interface RankedPlayer extends Player {
  flag: Country;
}

export interface SquadUser extends RankedPlayer {
  level: number;
}

/**
 * A club or a national team: which, is clear from where it stands. Matches may leave out a club's flag and a national team's logo:
 * nobody draws them.
 */
export interface NamedTeam {
  id: Id;
  name: string;
  logo: Logo;
  flag: Country;
}

/**
 * Says itself which of the two it is. Clubs may leave that out, but it is not optional here: otherwise any `NamedTeam` would pass
 * for one, and its flag would never be drawn.
 */
export interface EitherTeam extends NamedTeam {
  nationalTeam: boolean; // a national team is drawn by its flag: any logo will do
}

export type TeamBadge = Omit<EitherTeam, 'id'>;

export interface Team extends NamedTeam {
  teamLevel: number;
  players: number;
  maxPlayers: number;
  minRequiredLevel: number; // 0: no minimum
  status: 'open' | 'request'; // join at once / apply
}

export interface ActiveTeam extends Team {
  captainUserId: Id; // 0 without a captain
}

export type ActiveNationalTeam = Pick<ActiveTeam, 'id' | 'flag' | 'captainUserId'>;

export interface TeamRow extends Omit<Team, 'flag' | 'status'> {
  friends: { avatar: UserAvatar }[];
}

export interface SquadPlayer {
  user: SquadUser;
  role: number; // 1: captain, 0: everyone else
  lastSeen: Sec;
  points: number;
  isBot?: boolean; // clubs only
}

export interface TransferRequest {
  user: SquadUser;
  expiresIn: Sec; // 0: expired
}

/** Names are distinct within a list. */
export interface Trophy {
  type: number;
  name: string;
  place?: 1 | 2 | 3;
  won?: boolean;
  count?: number; // won: season lists; count: career and hall of fame
  variants?: { type: number; place?: 1 | 2 | 3; total: number }[];
}
