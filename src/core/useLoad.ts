import { useEffect, useEffectEvent, useState } from 'react';

interface Load<Answer> {
  request: () => Promise<Answer>;
  onAnswer?: (answer: Answer) => void;
  onFailure?: (error: unknown) => void;
}

export interface Loaded<Answer> {
  /** The last answer for this key, also while it is being loaded again. */
  answer: Answer | undefined;
  isLoading: boolean;
  hasFailed: boolean;
  /** What is on its way is taken first. */
  loadAgain: () => void;
}

interface Result<Answer> {
  answer?: Answer;
  attempt: number;
  hasFailed: boolean;
}

/**
 * Loads anew for each key, nothing without one. The answers are kept as long as the view that loads: a modal that loads for its
 * tabs finds them again on the way back, also those that come after a tab was left. Only where an answer is acted upon, one that
 * comes for an earlier key is dropped.
 */
export const useLoad = <Answer>(
  key: string | number,
  { request, onAnswer, onFailure }: Load<Answer>,
): Loaded<Answer> => {
  const [attempt, setAttempt] = useState(1);
  const [results, setResults] = useState<Readonly<Record<string, Result<Answer>>>>({});
  const last = key ? results[key] : undefined;
  const isDone = last?.attempt === attempt;
  const finish = (result: Result<Answer>) => setResults((others) => ({ ...others, [key]: result }));
  const load = useEffectEvent(() => ({ attempt, answering: request() }));
  const take = useEffectEvent((answer: Answer, asked: number) => {
    onAnswer?.(answer);
    finish({ answer, attempt: asked, hasFailed: false });
  });
  const fail = useEffectEvent((error: unknown, asked: number) => {
    onFailure?.(error);
    finish({ answer: last?.answer, attempt: asked, hasFailed: true });
  });
  const keep = useEffectEvent((answer: Answer, earlier: string | number, asked: number) => {
    if (!onAnswer) setResults((all) => ({ [earlier]: { answer, attempt: asked, hasFailed: false }, ...all }));
  });

  const lastAttempt = last?.attempt;
  useEffect(() => {
    if (!key || isDone) return undefined;
    let isCurrent = true;
    const { attempt: asked, answering } = load();
    answering
      .then((answer) => (isCurrent ? take(answer, asked) : keep(answer, key, asked)))
      .catch((error) => isCurrent && fail(error, asked));
    return () => {
      isCurrent = false;
    };
  }, [key, isDone, lastAttempt]);

  const hasFailed = isDone && last.hasFailed;
  return {
    answer: last?.answer,
    isLoading: !!key && !isDone,
    hasFailed,
    loadAgain: () => setAttempt((number) => number + 1),
  };
};
