import {
  addModal,
  brontelEvents,
  catchHandler,
  DEFAULT_UUID,
  dispatch,
  getAllowedAdvertisingId,
  isSameAccount,
  movesGate,
  readState,
} from '../../core';
import { getAccount } from '../api';
import { applyAccount } from './applyAccount';

const SHORTEST_PERIOD = 1000;
const QUICK_RETRIES = 4;
const QUICK_RETRY_DELAY = 1000;
/** The player has been told by then; the game goes on by itself as soon as the server can be reached again. */
const SLOW_RETRY_DELAY = 5000;

const reportSession = async () => {
  const uuid = await getAllowedAdvertisingId().catch(() => null);
  await brontelEvents('init', { uuid: uuid || DEFAULT_UUID });
};

/** Asks for the account, and goes on asking until there is an answer. */
export class AccountLoader {
  private startedAt = 0;
  private answeredAt = 0;
  private failures = 0;
  private isStopped = false;
  private timer?: ReturnType<typeof setTimeout>;

  /** Takes the answer that may be there already, so that the game is drawn with it. */
  readonly begin = () => void this.load();

  /** Nothing happens when the account has only just been asked for. */
  readonly refresh = () => {
    // On a return the clock moves on first: what has run out meanwhile is no newer than the answer.
    if (this.waitingTime() === 0) this.loadIn(0);
  };

  /** For what has happened since the last request: it is asked for anew, if only when the second is over. */
  readonly request = () => this.loadIn(this.waitingTime());

  readonly stop = () => {
    this.isStopped = true;
    clearTimeout(this.timer);
  };

  private waitingTime() {
    const elapsed = Date.now() - this.startedAt;
    // The phone's clock may have been set back.
    return elapsed < 0 ? 0 : Math.max(0, SHORTEST_PERIOD - elapsed);
  }

  private loadIn(delay: number) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.load(), delay);
  }

  private async load() {
    clearTimeout(this.timer);
    const startedAt = Date.now();
    this.startedAt = startedAt;
    const { userAccount } = readState();
    void reportSession();
    try {
      const account = await getAccount();
      // A slow answer may be older than the one before it, or find the player gone.
      if (this.isStopped || startedAt < this.answeredAt) return;
      // Whatever has changed the account meanwhile, such as a flip or a purchase, may be newer than this answer.
      if (!isSameAccount(readState().userAccount, userAccount)) {
        this.request();
        return;
      }
      const isArrival = this.answeredAt === 0;
      this.answeredAt = startedAt;
      this.failures = 0;
      await applyAccount(account, isArrival);
    } catch (error) {
      if (!this.isStopped && !movesGate(error)) this.retry(error);
    }
  }

  private retry(error: unknown) {
    this.failures++;
    if (this.failures === QUICK_RETRIES + 1) {
      catchHandler(error, '/user/account', null, (entry) => dispatch(addModal(entry)));
    }
    this.loadIn(this.failures > QUICK_RETRIES ? SLOW_RETRY_DELAY : QUICK_RETRY_DELAY);
  }
}
