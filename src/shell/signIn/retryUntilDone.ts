const FIRST_DELAY = 3000;
const LONGEST_DELAY = 24_000;

/** Repeats a request with growing pauses until it succeeds, or until the returned function is called. */
export const retryUntilDone = (ask: () => Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const attempt = (delay: number) =>
    void ask().catch(() => {
      if (!isOver) timer = setTimeout(attempt, delay, Math.min(LONGEST_DELAY, 2 * delay));
    });
  attempt(FIRST_DELAY);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
};
