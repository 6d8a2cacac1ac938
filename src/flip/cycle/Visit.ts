import { readState, subscribe, thisScreen } from '../../core';
import type { RootState } from '../../store';

/**
 * One stay of the player at a flip screen. When he leaves, everything that is still waiting is cancelled: its promises never
 * resolve.
 */
export class Visit {
  isOver = false;
  /** What a flip leads to does not cover what the player has opened meanwhile. */
  readonly screen = thisScreen();
  /** Called if he leaves now, as he would lose what he has won. */
  onLeave?: () => void;
  private readonly waiting = new Set<() => void>();

  wait(milliseconds: number) {
    return this.once((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      return () => clearTimeout(timer);
    });
  }

  async until(isTrue: (state: RootState) => boolean) {
    if (isTrue(readState())) return;
    await this.once((resolve) => subscribe(() => isTrue(readState()) && resolve()));
  }

  end() {
    this.isOver = true;
    this.waiting.forEach((stop) => stop());
    this.waiting.clear();
    this.onLeave?.();
    this.onLeave = undefined;
  }

  private once(begin: (resolve: () => void) => () => void) {
    return new Promise<void>((resolve) => {
      if (this.isOver) return;
      const stop = begin(() => {
        stop();
        this.waiting.delete(stop);
        resolve();
      });
      this.waiting.add(stop);
    });
  }
}
