interface Streak {
  length: number;
  hasFailed: boolean;
  /** By a clock that nobody sets. */
  endedAt: number;
  posts: number;
}

/** How often the same was asked in a row, by what was asked. */
const streaks = new Map<string, Streak>();

/** A player who tries again is not kept waiting; what asks by itself would do so for ever. */
const FREE = 4;
const LONGEST_PAUSE = 8000;
/** A failure grows old: for all that anybody knows, the server has been well since. */
const FORGOTTEN = 30_000;
/** No player asks again so soon after an answer, unless he has done something. */
const AT_ONCE = 300;

/** Ends those that go on. */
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

const goesOn = ({ hasFailed, posts }: Streak, rest: number, postsNow: number) =>
  hasFailed ? rest < FORGOTTEN : rest < AT_ONCE && posts === postsNow;

/** Whoever asks the same again and again, though it only fails or has just been answered, waits longer each time. */
export const askPatiently = async <Answer>(question: string, posts: number, ask: () => Promise<Answer>) => {
  const last = streaks.get(question);
  const rest = last ? performance.now() - last.endedAt : 0;
  const streak = last && goesOn(last, rest, posts) ? last : { length: 0, hasFailed: false };
  if (streak.length >= FREE) await pause(Math.min(LONGEST_PAUSE, 1000 * 2 ** (streak.length - FREE)) - rest);
  const end = (hasFailed: boolean) => {
    const length = hasFailed === streak.hasFailed ? streak.length + 1 : 1;
    streaks.set(question, { length, hasFailed, endedAt: performance.now(), posts });
  };
  try {
    const answer = await ask();
    end(false);
    return answer;
  } catch (error) {
    end(true);
    throw error;
  }
};

/** For another player, and for one who presses "TRY AGAIN": the game's own attempts do not keep him waiting. */
export const forgetStreaks = () => {
  streaks.clear();
  pauses.forEach((end) => end());
};
