/** A date as the server sends it. */
export type Moment = string | number | Date;

const DAY = /^(\d{4})-(\d\d)-(\d\d)$/;

/** A date without a time, "2025-03-05", means that day in the player's time zone. */
export const dateOf = (moment: Moment) => {
  const [, year, month, day] = DAY.exec(String(moment)) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(moment);
};

export const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();
