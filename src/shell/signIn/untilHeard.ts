const FIRST_DELAY = 3000;
const LONGEST_DELAY = 24_000;

/** Asks the server again and again, later each time, until it has answered; the function that this returns ends it. */
export const untilHeard = (ask: () => Promise<unknown>) => {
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
