/** A connection that stays silent for so long although it was asked is dead, unless the line is known to be slow. */
const SHORTEST_SILENCE = 4000;

/** Finds out whether a connection is alive: one that has died without a word takes questions, but answers none. */
export class Pulse {
  /** Runs while the latest question has no answer. */
  private silence?: ReturnType<typeof setTimeout>;
  private longestSilence = SHORTEST_SILENCE;

  constructor(
    private readonly ask: (onAnswer: () => void) => void,
    private readonly onDeath: () => void,
  ) {}

  /** One question at a time. */
  check() {
    if (this.silence) return;
    const askedAt = performance.now();
    this.silence = setTimeout(() => {
      this.longestSilence *= 2;
      this.onDeath();
    }, this.longestSilence);
    this.ask(() => {
      this.stop();
      this.longestSilence = Math.max(SHORTEST_SILENCE, 2 * (performance.now() - askedAt));
    });
  }

  stop() {
    clearTimeout(this.silence);
    this.silence = undefined;
  }
}
