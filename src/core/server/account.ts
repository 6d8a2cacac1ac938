import { catchHandler, movesGate, reasonOf, showError } from './catchHandler';
import type { Failure } from './useLoad';

/** Nobody asks more often than once in this time. */
const SHORTEST_PERIOD = 1000;
const QUICK_RETRIES = 4;
const QUICK_RETRY_DELAY = 1000;
/** The player has been told by then; the game goes on by itself as soon as the server can be reached again. */
const SLOW_RETRY_DELAY = 5000;

type Wait = (isNew: boolean) => void;

interface Question<Answer> {
  ask: () => Promise<Answer>;
  /** An answer that cannot be taken is none. */
  take: (answer: Answer) => Promise<void>;
}

/** The one way to the player's account: one question at a time, until there is an answer. */
class AccountDoor<Answer> {
  /** Why there has been no answer since the last one. */
  failure?: Pick<Failure, 'reason'>;
  private failures = 0;
  private isClosed = false;
  private askedAt = 0;
  private isAsking = false;
  private isWanted = false;
  private timer?: ReturnType<typeof setTimeout>;
  private waiting: Wait[] = [];

  constructor(private readonly question: Question<Answer>) {}

  /** What is left of the time in which it may not be asked again; nothing when the phone's clock has been set back. */
  rest() {
    const passed = Date.now() - this.askedAt;
    return passed < 0 ? 0 : Math.max(0, SHORTEST_PERIOD - passed);
  }

  /** Who wants to know while a question is on its way is answered by the next one. */
  ask(delay = 0) {
    this.isWanted = true;
    if (this.isAsking || this.isClosed) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.send(), Math.max(delay, this.rest()));
  }

  /** Calls back when a question from now on has been answered, or has failed. */
  await(wait: Wait) {
    this.waiting.push(wait);
    this.ask();
  }

  close() {
    this.isClosed = true;
    clearTimeout(this.timer);
    this.tell(this.waiting, false);
  }

  private async send() {
    this.askedAt = Date.now();
    this.isAsking = true;
    this.isWanted = false;
    const waiting = this.waiting.splice(0);
    let delay = 0;
    try {
      const answer = await this.question.ask();
      if (!this.isClosed) await this.question.take(answer);
      this.failures = 0;
      this.failure = undefined;
      this.tell(waiting, !this.isClosed);
    } catch (error) {
      this.tell(waiting, false);
      delay = this.isClosed ? 0 : this.fail(error);
    }
    this.isAsking = false;
    if (this.isWanted || delay) this.ask(delay);
  }

  /** Ends with the time after which it is asked again by itself, if at all. */
  private fail(reason: unknown) {
    if (movesGate(reason)) return 0;
    this.failures++;
    this.failure = { reason: reasonOf(reason) };
    if (this.failures === QUICK_RETRIES + 1) catchHandler(reason, '/user/account', null, showError);
    return this.failures > QUICK_RETRIES ? SLOW_RETRY_DELAY : QUICK_RETRY_DELAY;
  }

  private tell(waiting: Wait[], isNew: boolean) {
    waiting.splice(0).forEach((wait) => wait(isNew));
  }
}

let door: Pick<AccountDoor<never>, 'ask' | 'await' | 'rest' | 'failure'> | undefined;

/** For the part of the game that keeps the account: it is asked for at once, and until the returned function is called. */
export const openAccount = <Answer>(question: Question<Answer>) => {
  const own = new AccountDoor(question);
  door = own;
  own.ask();
  return () => {
    own.close();
    if (door === own) door = undefined;
  };
};

/** For whoever cannot know what the server has done. Nothing happens outside the game. */
export const requestAccount = () => door?.ask();

/** For whoever waits for the first one. */
export const accountFailure = () => door?.failure;

/** For a return to the game, which is reported also when it has only just begun. */
export const refreshAccount = () => {
  if (door?.rest() === 0) door.ask();
};

/** Ends with whether the account is newer than this question. */
export const awaitAccount = () =>
  new Promise<boolean>((resolve) => {
    if (door) door.await(resolve);
    else resolve(false);
  });
