/** Gives the clock time, moved on where two things come within one millisecond. */
export const idsByTime = () => {
  let last = 0;
  return () => (last = Math.max(Date.now(), last + 1));
};
