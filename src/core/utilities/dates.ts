/** As the server sends it. */
export type Moment = string | number | Date;

const DAY = /^(\d{4})-(\d\d)-(\d\d)$/;

/** A bare day, "2025-03-05", is that day of the player's own calendar, wherever he is. */
export const dateOf = (moment: Moment) => {
  const [, year, month, day] = DAY.exec(String(moment)) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(moment);
};

export const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();
