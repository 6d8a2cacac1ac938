/** Returns a generator of ids: the current time, increased where two fall into one millisecond. */
export const idsByTime = () => {
  let last = 0;
  return () => (last = Math.max(Date.now(), last + 1));
};
