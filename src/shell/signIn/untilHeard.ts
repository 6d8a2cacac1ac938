const RETRY_DELAY = 3000;

/** Asks the server again and again until it has answered; the function that this returns ends it. */
export const untilHeard = (ask: () => Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const attempt = () =>
    void ask().catch(() => {
      if (!isOver) timer = setTimeout(attempt, RETRY_DELAY);
    });
  attempt();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
};
