import { readState } from '../../core';
import { betweenFlips, flyingPossession } from '../../flip';
import type { Id } from '../../protocol';
import { getTraining } from '../api';
import { Gains } from '../live/Gains';
import { totalsOf } from './mergeGains';
import { openNotices, showTraining } from './showTraining';

/** Loads the training of one screen: at first the one it was opened with, after a won qualifier the one that this led to. */
export class TrainingLoader {
  /** They count once: in an answer, or after it. */
  readonly gains = new Gains();

  constructor(private trainingId: Id) {}

  readonly goTo = (trainingId: Id) => {
    this.trainingId = trainingId;
  };

  readonly ask = () =>
    betweenFlips(async () => {
      this.gains.move();
      const asked = totalsOf(readState().trainingScreen);
      return { answer: await getTraining(this.trainingId), asked };
    });

  readonly show = ({ answer, asked }: Awaited<ReturnType<typeof this.ask>>) => {
    this.trainingId = answer.training.id;
    this.gains.move();
    const state = readState();
    showTraining(answer, flyingPossession(state, state.trainingScreen.outcomeInfo), asked);
    openNotices(answer);
  };
}
