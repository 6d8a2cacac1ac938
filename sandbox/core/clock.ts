export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The server's own time. Tests move it; everything that counts down is worked out from it. */
export class Clock {
  private ahead = 0;

  now(): number {
    return Date.now() + this.ahead;
  }

  move(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  secondsTo(moment: number): number {
    return Math.max(0, Math.ceil((moment - this.now()) / SECOND));
  }

  secondsSince(moment: number): number {
    return Math.max(0, Math.floor((this.now() - moment) / SECOND));
  }
}

export const dateTime = (moment: number) => new Date(moment).toISOString().replace(/\.\d+Z$/, 'Z');
export const calendarDay = (moment: number) => new Date(moment).toISOString().slice(0, 10);
