import { type OutcomeInfo, wait } from '../../core';
import type { RootState } from '../../store';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { countFlips, holdFlips, isFlipSent } from './spin';

const SPIN_DELAY = 200;

let loads = 0;

/** Auto-attack pauses then: otherwise a slow request might never fit between two flips. */
export const isLoadingBetweenFlips = () => loads > 0;

/**
 * Loads data that flips change, while no flip is running: an answer made during a flip may or may not include its possession. If
 * a flip was sent meanwhile, it loads once more and holds back the next flip.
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

/** Possession that the server has already counted, but that is still flying on screen. */
export const flyingPossession = ({ shootingScreen }: RootState, outcomeInfo: OutcomeInfo | null) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const won = outcomeInfo?.picked ?? outcomeInfo;
  return shot + (won && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(won.outcome) ? (won.rewards[0]?.amount ?? 0) : 0);
};
