import { type OutcomeInfo, wait } from '../../core';
import type { RootState } from '../../store';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { isSpinning, spinChanges } from './spin';

const SPIN_DELAY = 200;

let loads = 0;

/** The next automatic flip waits, or a slow load would never end. */
export const isLoadingBetweenFlips = () => loads > 0;

/** Asks for what flips change while none is on its way: an answer from during a flip may hold its possession or not. */
export const betweenFlips = async <Answer>(request: () => Promise<Answer>): Promise<Answer> => {
  loads++;
  try {
    for (;;) {
      while (isSpinning()) await wait(SPIN_DELAY);
      const before = spinChanges();
      const answer = await request();
      if (spinChanges() === before) return answer;
    }
  } finally {
    loads--;
  }
};

/** What the server has counted for the player already while it is still on its way on the screen. */
export const flyingPossession = ({ shootingScreen }: RootState, outcomeInfo: OutcomeInfo | null) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const isWon = outcomeInfo && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(outcomeInfo.outcome);
  return shot + (isWon ? (outcomeInfo.rewards[0]?.amount ?? 0) : 0);
};
