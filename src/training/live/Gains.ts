import { dispatch, readState } from '../../core';
import { moveTrainingGains, type PossessionEvent } from '../trainingScreen.slice';

/** Milliseconds for which a gain is seen over its player before it counts. */
const IN_THE_AIR = 1000;
/** Fifty players win more often than anyone can follow, or a phone can draw: gains rise and land in groups. */
const RISING_PAUSE = 250;
const LANDING_PAUSE = 750;

let lastId = 0;

/** What the others win, on its way to the ladder. */
export class Gains {
  private heard: PossessionEvent[] = [];
  private lastLanding = 0;
  private timer?: ReturnType<typeof setTimeout>;

  hear(userId: number, possession: number) {
    this.heard.push({ id: ++lastId, userId, possession, heardAt: performance.now() });
    this.timer ??= setTimeout(this.move, RISING_PAUSE);
  }

  /** From now on the store knows all that was heard. */
  readonly move = () => {
    const now = performance.now();
    const [oldest] = readState().trainingScreen.possessionIncreasedEvents;
    const isLanding = oldest && oldest.heardAt <= now - IN_THE_AIR && this.lastLanding <= now - LANDING_PAUSE;
    if (isLanding) this.lastLanding = now;
    if (isLanding || this.heard.length > 0) {
      dispatch(moveTrainingGains({ heard: this.heard, landsBefore: isLanding ? now - IN_THE_AIR : 0 }));
      this.heard = [];
    }
    clearTimeout(this.timer);
    const isBusy = readState().trainingScreen.possessionIncreasedEvents.length > 0;
    this.timer = isBusy ? setTimeout(this.move, RISING_PAUSE) : undefined;
  };

  stop() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
