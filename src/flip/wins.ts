import { type FlipPlace, keepUnfinished } from '../core';
import { type Candidate, OUTCOME_TYPES } from '../protocol';
import { HELP_OUTCOMES, SHOT_OUTCOMES } from './outcomes';

/** What a flip or a lucky pick may leave to be played. The server keeps one of each for a player. */
export const WINS = { shot: 'jump shot', gift: 'gift', pick: 'lucky pick' } as const;

export interface Won {
  outcome: number;
  players?: readonly Candidate[] | null;
}

const nameOf = (place: FlipPlace, { outcome, players }: Won) => {
  if (SHOT_OUTCOMES.includes(outcome)) return WINS.shot;
  if (HELP_OUTCOMES.includes(outcome) && players?.length) return WINS.gift;
  return outcome === OUTCOME_TYPES.OUTCOME_3X_CLOVER && !('academyId' in place) ? WINS.pick : undefined;
};

/** To be called as soon as the server has told it. Its next answer to `shoot`, `help` or `pick` settles it. */
export const keepWin = (place: FlipPlace, won: Won) => {
  const name = nameOf(place, won);
  if (name) keepUnfinished(name, { kind: 'win', place, outcome: won.outcome, players: won.players });
};
