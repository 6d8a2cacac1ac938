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
    const answer = await send();
    end(false);
    return answer;
  } catch (error) {
    end(true);
    throw error;
  }
};

/** For another player, a press on "TRY AGAIN" and a line that is back: everything is sent at once. */
export const resetBackoff = () => {
  streaks.clear();
  pauses.forEach((end) => end());
};
