import { type FlipPlace, type OutcomeInfo, wait } from '../../core';
import type { RootState } from '../../store';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { raceAt } from './spin';

const SPIN_DELAY = 200;

/**
 * Loads data of a race that its flips change, while none of them is running: an answer made during a flip may or may not include
 * its possession. If a flip was sent meanwhile, it loads once more and holds back the next flip.
 */
export const betweenFlips = async <Answer>(place: FlipPlace, request: () => Promise<Answer>): Promise<Answer> => {
  const race = raceAt(place);
  race.loads++;
  try {
    while (race.isFlipSent) await wait(SPIN_DELAY);
    const before = race.lastFlip;
    const answer = await request();
    if (race.lastFlip === before) return answer;
    while (race.isFlipSent) await wait(SPIN_DELAY);
    const last = request();
    race.hold(last);
    return await last;
  } finally {
    race.loads--;
  }
};

/** Possession that the server has already counted, but that is still flying on screen. */
export const flyingPossession = ({ shootingScreen }: RootState, outcomeInfo: OutcomeInfo | null) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const won = outcomeInfo?.picked ?? outcomeInfo;
  return shot + (won && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(won.outcome) ? (won.rewards[0]?.amount ?? 0) : 0);
};
