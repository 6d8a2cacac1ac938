import { readState, wait } from '../../core';
import { betweenFlips, flyingPossession } from '../../flip';
import type { Id } from '../../protocol';
import { getTraining } from '../api';
import { Gains } from '../live/Gains';
import { type Totals, totalsOf } from './heardGains';
import { openNotices, showTraining } from './showTraining';

const RETRY_DELAY = 3000;

/** Loads the training of one screen: at first the one it was opened with, after a won qualifier the one that this led to. */
export class TrainingLoader {
  private loads = 0;
  private isShown = false;
  private owesNotices = false;
  /** They count once: in an answer, or after it. */
  readonly gains = new Gains();

  constructor(private trainingId: Id) {}

  /** Fails when there is nothing to be shown yet; what is shown is loaded again until it works. */
  readonly load = () => {
    this.owesNotices = true;
    return this.lookAgain();
  };

  readonly goTo = (trainingId: Id) => {
    this.trainingId = trainingId;
    return this.load();
  };

  /** The player looks elsewhere: what is on its way to him is dropped. */
  readonly leave = () => {
    this.loads++;
    this.isShown = false;
    this.gains.stop();
  };

  /** For what may have happened unheard: nothing is announced that the player has seen already. */
  readonly lookAgain = async () => {
    const turn = ++this.loads;
    while (turn === this.loads) {
      try {
        const { answer, asked } = await betweenFlips(async () => {
          this.gains.move();
          const known = totalsOf(readState().trainingScreen);
          return { answer: await getTraining(this.trainingId), asked: known };
        });
        if (turn === this.loads) this.show(answer, asked);
        return;
      } catch (error) {
        if (turn !== this.loads) return;
        if (!this.isShown) throw error;
        await wait(RETRY_DELAY);
      }
    }
  };

  private show(answer: Awaited<ReturnType<typeof getTraining>>, asked: Totals) {
    this.trainingId = answer.training.id;
    this.gains.move();
    const state = readState();
    showTraining(answer, flyingPossession(state, state.trainingScreen.outcomeInfo), asked);
    if (this.owesNotices) openNotices(answer);
    this.owesNotices = false;
    this.isShown = true;
  }
}
