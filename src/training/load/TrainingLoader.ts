import { readState } from '../../core';
import { betweenFlips, flyingPossession } from '../../flip';
import type { Id } from '../../protocol';
import { getTraining } from '../api';
import { Gains } from '../live/Gains';
import { totalsOf } from './heardGains';
import { openNotices, showTraining } from './showTraining';

/** Loads the training of one screen: at first the one it was opened with, after a won qualifier the one that this led to. */
export class TrainingLoader {
  private owesNotices = true;
  /** They count once: in an answer, or after it. */
  readonly gains = new Gains();

  constructor(private trainingId: Id) {}

  /** The next answer says what the player has to see; otherwise nothing is announced that he has seen already. */
  readonly announce = () => {
    this.owesNotices = true;
  };

  readonly goTo = (trainingId: Id) => {
    this.trainingId = trainingId;
    this.announce();
  };

  readonly leave = () => {
    this.gains.stop();
    this.announce();
  };

  readonly ask = async () => {
    const { owesNotices } = this;
    this.owesNotices = false;
    try {
      return await betweenFlips(async () => {
        this.gains.move();
        const asked = totalsOf(readState().trainingScreen);
        return { answer: await getTraining(this.trainingId), asked, owesNotices };
      });
    } catch (error) {
      this.owesNotices ||= owesNotices;
      throw error;
    }
  };

  readonly show = ({ answer, asked, owesNotices }: Awaited<ReturnType<typeof this.ask>>) => {
    this.trainingId = answer.training.id;
    this.gains.move();
    const state = readState();
    showTraining(answer, flyingPossession(state, state.trainingScreen.outcomeInfo), asked);
    if (owesNotices) openNotices(answer);
  };
}
