import { useState } from 'react';

/**
 * Gives everyone a seat on the page, in which he stays however the places change. Who comes takes the seat of one who has
 * gone: on a crowded court figures are dressed anew rather than made anew.
 */
export const useSeats = (ids: readonly string[]) => {
  const [seats, setSeats] = useState(ids);
  if (seats.length === ids.length && seats.every((id) => ids.includes(id))) return seats;
  const newcomers = ids.filter((id) => !seats.includes(id));
  const next = [...seats.flatMap((id) => (ids.includes(id) ? id : (newcomers.shift() ?? []))), ...newcomers];
  setSeats(next);
  return next;
};
