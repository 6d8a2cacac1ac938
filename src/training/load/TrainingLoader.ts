import { readState, wait } from '../../core';
import { betweenFlips, flyingPossession } from '../../flip';
import type { Id } from '../../protocol';
import { getTraining } from '../api';
import { Gains } from '../live/Gains';
import { totalsOf } from './heardGains';
import { openNotices, showTraining } from './showTraining';

const RETRY_DELAY = 3000;

/** Loads the training of one screen: at first the one it was opened with, after a won qualifier the one that this led to. */
export class TrainingLoader {
  private isStopped = false;
  private loads = 0;
  private owesNotices = false;
  /** They count once: in an answer, or after it. */
  readonly gains = new Gains();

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
    this.gains.stop();
  };

  /** For what may have happened unheard: nothing is announced that the player has seen already. */
  readonly lookAgain = async (): Promise<boolean> => {
    const turn = ++this.loads;
    const isLate = () => this.isStopped || turn !== this.loads;
    while (!isLate()) {
      try {
        const { answer, asked } = await betweenFlips(async () => {
          this.gains.move();
          const known = totalsOf(readState().trainingScreen);
          return { answer: await getTraining(this.trainingId), asked: known };
        });
        if (isLate()) break;
        this.trainingId = answer.training.id;
        this.gains.move();
        const state = readState();
        showTraining(answer, flyingPossession(state, state.trainingScreen.outcomeInfo), asked);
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
