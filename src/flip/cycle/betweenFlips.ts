import { type OutcomeInfo, type RaceId, wait } from '../../core';
import type { RootState } from '../../store';
import { LUCKY_SEASON_POSSESSION_OUTCOMES } from '../outcomes';
import { raceAt } from './spin';

const SPIN_DELAY = 200;
/** A player who flips without a pause must still get an answer. */
const LAST_ATTEMPT = 3;

/**
 * Loads data of a race that its flips change, while none of them is running: an answer made during a flip may or may not include
 * its possession. If a flip was sent meanwhile, it loads again and holds back the next flip. That one does not wait for a slow load
 * to end, which then begins anew.
 */
export const betweenFlips = async <Answer>(raceId: RaceId, request: () => Promise<Answer>): Promise<Answer> => {
  const race = raceAt(raceId);
  race.loads++;
  try {
    for (let attempt = 1; ; attempt++) {
      while (race.isFlipSent) await wait(SPIN_DELAY);
      const before = race.lastFlip;
      const loading = request();
      // Only once: otherwise a slow server would delay each flip.
      if (attempt === 2) race.hold(loading);
      const answer = await loading;
      if (race.lastFlip === before || attempt === LAST_ATTEMPT) return answer;
    }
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
