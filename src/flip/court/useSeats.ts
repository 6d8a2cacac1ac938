import { useState } from 'react';

/**
 * Gives each player a stable React key ("seat"), whatever his place. A new player takes over the seat of one who has left:
 * updating a figure is much cheaper than mounting one, which counts on a crowded court.
 */
export const useSeats = (ids: readonly string[]) => {
  const [seats, setSeats] = useState(ids);
  if (seats.length === ids.length && seats.every((id) => ids.includes(id))) return seats;
  const newcomers = ids.filter((id) => !seats.includes(id));
  const next = [...seats.flatMap((id) => (ids.includes(id) ? id : (newcomers.shift() ?? []))), ...newcomers];
  setSeats(next);
  return next;
};
