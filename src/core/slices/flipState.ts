import type { Candidate, Opponent, Reward } from '../../protocol';

/** The flip on the table. */
export interface OutcomeInfo {
  outcome: number;
  /** Fly to the counters in this order. */
  rewards: Reward[];
  cost: number;
  opponent?: Opponent;
  players?: Candidate[] | null;
  /** Already granted by the server; shown when its card has come to rest. */
  picked?: Pick<OutcomeInfo, 'outcome' | 'rewards'>;
}

/** 0 idle, 1 cards opening, 2 outcome shown, 3 cards closing, 4 back from a scored shot. */
export type FlipAnimationStep = 0 | 1 | 2 | 3 | 4;

/** The flip state that every screen with flip cards has. */
export interface FlipState {
  /** The three card faces; empty when no cards are open. */
  outcomeCards: number[];
  outcomeInfo: OutcomeInfo | null;
  flipAnimationStep: FlipAnimationStep;
}

export const noFlip: FlipState = { outcomeCards: [], outcomeInfo: null, flipAnimationStep: 0 };
