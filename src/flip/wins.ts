import { findUnfinished, keepUnfinished, type RaceId, type Unfinished } from '../core';
import { type Candidate, OUTCOME_TYPES } from '../protocol';
import { HELP_OUTCOMES, SHOT_OUTCOMES } from './outcomes';

/** What a flip or a lucky pick may leave to be played. The server keeps one of each for a player. */
export const WINS = { shot: 'jump shot', gift: 'gift', pick: 'lucky pick' } as const;

export interface Won {
  outcome: number;
  players?: readonly Candidate[] | null;
}

export const nameOfWin = (raceId: RaceId, { outcome, players }: Won) => {
  if (SHOT_OUTCOMES.includes(outcome)) return WINS.shot;
  if (HELP_OUTCOMES.includes(outcome) && players?.length) return WINS.gift;
  return outcome === OUTCOME_TYPES.OUTCOME_3X_CLOVER && !('academyId' in raceId) ? WINS.pick : undefined;
};

/** The numbers of the flips that have brought them. What the last run of the game has left is older than all flips of this one. */
const flips = new WeakMap<Unfinished, number>();

/** To be called as soon as the server has told it. Its next answer to `shoot`, `help` or `pick` settles it. */
export const keepWin = (raceId: RaceId, won: Won, flip: number) => {
  const name = nameOfWin(raceId, won);
  const kept = name && findUnfinished(name);
  // The answers may have overtaken each other.
  if (!name || (kept && (flips.get(kept) ?? 0) > flip)) return;
  const win = { kind: 'win', place: raceId, outcome: won.outcome, players: won.players } as const;
  flips.set(win, flip);
  keepUnfinished(name, win);
};
