import { isAxiosError } from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { getErrorMessage } from './catchHandler';
import { RefusedLook } from './http';

interface Load<Answer> {
  request: () => Promise<Answer>;
  onAnswer?: (answer: Answer) => void;
  onFailure?: (error: unknown) => void;
}

export interface Failure {
  /** The server's own words, if it has said anything. */
  reason?: string;
  /** What was asked for does not exist, or no longer: nobody has to ask again. */
  isFinal: boolean;
}

export interface Loaded<Answer> {
  /** The last answer for this key, also while it is being loaded again; nothing any more for what the server no longer has. */
  answer: Answer | undefined;
  isLoading: boolean;
  hasFailed: boolean;
  failure?: Failure;
  /** What is on its way is taken first. */
  loadAgain: () => void;
}

interface Result<Answer> {
  answer?: Answer;
  attempt: number;
  failure?: Failure;
}

const failureOf = (error: unknown): Failure => ({
  reason: isAxiosError(error) || error instanceof RefusedLook ? getErrorMessage(error) : undefined,
  isFinal: isAxiosError(error) && error.response?.status === 404,
});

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
    finish({ answer, attempt: asked });
  });
  const fail = useEffectEvent((error: unknown, asked: number) => {
    onFailure?.(error);
    const failure = failureOf(error);
    finish({ answer: failure.isFinal ? undefined : last?.answer, attempt: asked, failure });
  });
  const keep = useEffectEvent((answer: Answer, earlier: string | number, asked: number) => {
    if (!onAnswer) setResults((all) => ({ [earlier]: { answer, attempt: asked }, ...all }));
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

  const failure = isDone ? last.failure : undefined;
  return {
    answer: last?.answer,
    isLoading: !!key && !isDone,
    hasFailed: !!failure,
    failure,
    loadAgain: () => setAttempt((number) => number + 1),
  };
};
