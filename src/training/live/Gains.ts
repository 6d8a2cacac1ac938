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
  private received: PossessionEvent[] = [];
  private lastLanding = 0;
  private timer?: ReturnType<typeof setTimeout>;

  add(userId: number, possession: number) {
    this.received.push({ id: ++lastId, userId, possession, receivedAt: performance.now() });
    this.timer ??= setTimeout(this.move, RISING_PAUSE);
  }

  /** From now on the store knows all that was received. */
  readonly move = () => {
    const now = performance.now();
    const [oldest] = readState().trainingScreen.possessionIncreasedEvents;
    const isLanding = oldest && oldest.receivedAt <= now - IN_THE_AIR && this.lastLanding <= now - LANDING_PAUSE;
    if (isLanding) this.lastLanding = now;
    if (isLanding || this.received.length > 0) {
      dispatch(moveTrainingGains({ received: this.received, landsBefore: isLanding ? now - IN_THE_AIR : 0 }));
      this.received = [];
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
