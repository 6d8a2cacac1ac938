export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The server's clock. Tests can move it forward, so every countdown is calculated from it. */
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

  dateTime(moment: number): string {
    return new Date(moment).toISOString().replace(/\.\d+Z$/, 'Z');
  }

  day(moment: number): string {
    return this.dateTime(moment).slice(0, 10);
  }
}
