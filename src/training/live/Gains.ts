import { dispatch, readState } from '../../core';
import { moveTrainingGains, type PossessionEvent } from '../trainingScreen.slice';

/** Milliseconds for which a gain is shown above its player before it is added to the ladder. */
const SHOWN_TIME = 1000;
/** Fifty players win too often to render each gain by itself: they are shown and added in batches. */
const RISING_INTERVAL = 250;
const LANDING_INTERVAL = 750;

let lastId = 0;

/** Collects the live gains of the other players and passes them to the store in batches. */
export class Gains {
  private received: PossessionEvent[] = [];
  private lastLanding = 0;
  private timer?: ReturnType<typeof setTimeout>;

  add(userId: number, possession: number) {
    this.received.push({ id: ++lastId, userId, possession, receivedAt: performance.now() });
    this.timer ??= setTimeout(this.flush, RISING_INTERVAL);
  }

  /** Passes all received gains to the store, and adds those to the ladder that were shown long enough. */
  readonly flush = () => {
    const now = performance.now();
    const [oldest] = readState().trainingScreen.possessionIncreasedEvents;
    const isLanding = oldest && oldest.receivedAt <= now - SHOWN_TIME && this.lastLanding <= now - LANDING_INTERVAL;
    if (isLanding) this.lastLanding = now;
    if (isLanding || this.received.length > 0) {
      dispatch(moveTrainingGains({ received: this.received, landsBefore: isLanding ? now - SHOWN_TIME : 0 }));
      this.received = [];
    }
    clearTimeout(this.timer);
    const isBusy = readState().trainingScreen.possessionIncreasedEvents.length > 0;
    this.timer = isBusy ? setTimeout(this.flush, RISING_INTERVAL) : undefined;
  };

  stop() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
