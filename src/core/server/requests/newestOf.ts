interface Race {
  running: number;
  /** The number of the latest request that has been answered, and its answer. */
  newest: number;
  answer?: unknown;
}

/** Requests for the same data that are running at the same time. */
const races = new Map<string, Race>();
let sent = 0;

/**
 * Answers may overtake each other when a view is left and entered again. Instead of an older one, this resolves with the newest, so
 * that nothing on screen goes back to an earlier state.
 */
export const newestOf = async <Answer>(key: string, request: () => Promise<Answer>): Promise<Answer> => {
  const race = races.get(key) ?? { running: 0, newest: 0 };
  races.set(key, race);
  race.running++;
  const number = ++sent;
  try {
    const answer = await request();
    if (number > race.newest) Object.assign(race, { newest: number, answer });
    return race.answer as Answer;
  } finally {
    if (--race.running === 0) races.delete(key);
  }
};
