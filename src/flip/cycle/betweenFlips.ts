import { type OutcomeInfo, wait } from '../../core';
import type { RootState } from '../../store';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { countFlips, holdFlips, isFlipSent } from './spin';

const SPIN_DELAY = 200;

let loads = 0;

/** The next automatic flip waits, or a slow load would never end. */
export const isLoadingBetweenFlips = () => loads > 0;

/**
 * Asks for what flips change while none is on its way: an answer from during a flip may hold its possession or not. Where a flip
 * has overtaken it, it is asked for once more, and the next flip waits until it is there.
 */
export const betweenFlips = async <Answer>(request: () => Promise<Answer>): Promise<Answer> => {
  loads++;
  try {
    while (isFlipSent()) await wait(SPIN_DELAY);
    const before = countFlips();
    const answer = await request();
    if (countFlips() === before) return answer;
    while (isFlipSent()) await wait(SPIN_DELAY);
    return await holdFlips(request());
  } finally {
    loads--;
  }
};

/** What the server has counted for the player already while it is still on its way on the screen. */
export const flyingPossession = ({ shootingScreen }: RootState, outcomeInfo: OutcomeInfo | null) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const won = outcomeInfo?.picked ?? outcomeInfo;
  return shot + (won && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(won.outcome) ? (won.rewards[0]?.amount ?? 0) : 0);
};
