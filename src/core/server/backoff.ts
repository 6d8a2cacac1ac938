interface Streak {
  length: number;
  hasFailed: boolean;
  /** By `performance.now()`, which no change of the phone's clock affects. */
  endedAt: number;
  posts: number;
}

/** Repetitions of the same request, by its key. */
const streaks = new Map<string, Streak>();

/** Repetitions without a pause, for a player who tries again; a loop soon exceeds them. */
const FREE_TRIES = 4;
const LONGEST_PAUSE = 8000;
/** A failure older than this no longer counts. */
const FAILURE_LIFETIME = 30_000;
/** Only a loop repeats an answered request so soon, unless a POST came between. */
const LOOP_INTERVAL = 300;

/** Each ends a running pause. */
const pauses = new Set<() => void>();

const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      pauses.delete(end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    pauses.add(end);
  });

/** Each sends a running request once more. */
const restarts = new Set<() => void>();

/** A request that hangs does not keep a press on "TRY AGAIN" waiting. */
const sendAnewOnPress = async <Answer>(send: () => Promise<Answer>): Promise<Answer> => {
  let restart = () => {};
  const pressed = new Promise<undefined>((resolve) => {
    restart = () => resolve(undefined);
  });
  restarts.add(restart);
  try {
    const answered = await Promise.race([send().then((answer) => ({ answer })), pressed]);
    if (answered) return answered.answer;
  } finally {
    restarts.delete(restart);
  }
  return sendAnewOnPress(send);
};

const isRepetition = ({ hasFailed, posts }: Streak, rest: number, postsNow: number) =>
  hasFailed ? rest < FAILURE_LIFETIME : rest < LOOP_INTERVAL && posts === postsNow;

/** A request that is repeated in a loop, because it fails or although it has just been answered, waits longer each time. */
export const withBackoff = async <Answer>(key: string, posts: number, send: () => Promise<Answer>) => {
  const last = streaks.get(key);
  const rest = last ? performance.now() - last.endedAt : 0;
  const streak = last && isRepetition(last, rest, posts) ? last : { length: 0, hasFailed: false };
  if (streak.length >= FREE_TRIES)
    await pause(Math.min(LONGEST_PAUSE, 1000 * 2 ** (streak.length - FREE_TRIES)) - rest);
  const end = (hasFailed: boolean) => {
    const length = hasFailed === streak.hasFailed ? streak.length + 1 : 1;
    streaks.set(key, { length, hasFailed, endedAt: performance.now(), posts });
  };
  try {
    const answer = await sendAnewOnPress(send);
    end(false);
    return answer;
  } catch (error) {
    end(true);
    throw error;
  }
};

/** For another player, and for a press on "TRY AGAIN": it is sent at once. */
export const resetBackoff = () => {
  streaks.clear();
  pauses.forEach((end) => end());
  restarts.forEach((restart) => restart());
};
