/** Nothing is asked for more often than once in this time. */
const SHORTEST_PERIOD = 1000;

/**
 * Asks the server the same again and again, one question at a time: who wants to know meanwhile is answered by the next one.
 * `send` never fails; it ends with the time after which it has to be sent again by itself, if at all.
 */
export class Asker {
  /** Nobody waits for an answer any more. */
  isClosed = false;
  /** When the last question was sent. */
  askedAt = 0;
  private isAsking = false;
  private isWanted = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly send: () => Promise<number | void>) {}

  /** What is left of the time in which it may not be asked again; nothing when the phone's clock has been set back. */
  rest() {
    const passed = Date.now() - this.askedAt;
    return passed < 0 ? 0 : Math.max(0, SHORTEST_PERIOD - passed);
  }

  ask(delay = 0) {
    this.isWanted = true;
    if (this.isAsking || this.isClosed) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.begin(), Math.max(delay, this.rest()));
  }

  close() {
    this.isClosed = true;
    clearTimeout(this.timer);
  }

  private async begin() {
    this.askedAt = Date.now();
    this.isAsking = true;
    this.isWanted = false;
    const delay = await this.send();
    this.isAsking = false;
    if (this.isWanted || delay) this.ask(delay ?? 0);
  }
}
