import { months } from '../core';

/** As the server sends it. */
export type Moment = string | number | Date;

const DAY = ['TODAY', 'TOMORROW', 'YESTERDAY'] as const;

const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();

/** The day's name where it is next to today, by the phone's calendar; else its number and month. */
export const dayLabel = (
  moment: Moment,
  today: Moment = Date.now(),
): (typeof DAY)[number] | { day: number; month: string } => {
  const date = new Date(moment);
  const now = new Date(today);
  const near = DAY.find((_, index) => {
    const offset = [0, 1, -1][index] ?? 0;
    return isSameDay(date, new Date(now.getFullYear(), now.getMonth(), now.getDate() + offset));
  });
  return near ?? { day: date.getDate(), month: months[date.getMonth()] ?? '' };
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The start's hour and minute; nothing once it has passed. */
export const getMatchTime = (start: Moment) => {
  const date = new Date(start);
  if (date.getTime() < Date.now()) return undefined;
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
};
