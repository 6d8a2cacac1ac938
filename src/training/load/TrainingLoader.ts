import { readState } from '../../core';
import { isSpinning, LUCKY_SEASON_POSSESSION_OUTCOMES, spinChanges } from '../../flip';
import type { Id } from '../../protocol';
import type { RootState } from '../../store';
import { getTraining } from '../api';
import { totalsOf } from './heardGains';
import { openNotices, showTraining } from './showTraining';

const SPIN_DELAY = 200;
const RETRY_DELAY = 3000;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** What the server has counted already while it is still on its way on the screen. */
const flyingPossession = ({ shootingScreen, trainingScreen: { outcomeInfo } }: RootState) => {
  const shot = shootingScreen.shootingOutcome?.addedPossession ?? 0;
  const isWon = outcomeInfo && LUCKY_SEASON_POSSESSION_OUTCOMES.includes(outcomeInfo.outcome);
  return shot + (isWon ? (outcomeInfo.rewards[0]?.amount ?? 0) : 0);
};

/** Loads the training of one screen: at first the one it was opened with, after a won qualifier the one that this led to. */
export class TrainingLoader {
  private isStopped = false;
  private loads = 0;
  private owesNotices = false;

  constructor(private trainingId: Id) {}

  /** Resolves to false when there is nothing to be shown yet; what is shown is loaded again until it works. */
  readonly load = (): Promise<boolean> => {
    this.owesNotices = true;
    return this.lookAgain();
  };

  readonly goTo = (trainingId: Id) => {
    this.trainingId = trainingId;
    return this.load();
  };

  readonly stop = () => {
    this.isStopped = true;
  };

  /** For what may have happened unheard: nothing is announced that the player has seen already. */
  readonly lookAgain = async (): Promise<boolean> => {
    const turn = ++this.loads;
    const isLate = () => this.isStopped || turn !== this.loads;
    while (!isLate()) {
      // A ladder that was asked for during a flip may hold its possession or not.
      while (isSpinning()) await wait(SPIN_DELAY);
      const before = spinChanges();
      const asked = totalsOf(readState().trainingScreen);
      try {
        const answer = await getTraining(this.trainingId);
        if (isLate() || spinChanges() !== before) continue;
        this.trainingId = answer.training.id;
        showTraining(answer, flyingPossession(readState()), asked);
        if (this.owesNotices) openNotices(answer);
        this.owesNotices = false;
        return true;
      } catch {
        if (isLate()) break;
        if (readState().trainingScreen.isLoading) return false;
        await wait(RETRY_DELAY);
      }
    }
    return true;
  };
}
