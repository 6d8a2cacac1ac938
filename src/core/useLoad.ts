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
  loadAgain: () => void;
}

/**
 * Loads anew for each key, nothing without one. What arrives for an earlier key, or after the view has gone, is dropped.
 * The answer is kept as long as the view that loads: a modal that loads for its tabs finds it again on the way back.
 */
export const useLoad = <Answer>(
  key: string | number,
  { request, onAnswer, onFailure }: Load<Answer>,
): Loaded<Answer> => {
  const [attempt, setAttempt] = useState(1);
  const [answers, setAnswers] = useState<Readonly<Record<string, { answer: Answer; attempt: number }>>>({});
  const [failedTurn, setFailedTurn] = useState('');
  const turn = key ? `${key}/${attempt}` : '';
  const kept = key ? answers[key] : undefined;
  const isDone = kept?.attempt === attempt;
  const send = useEffectEvent(request);
  const take = useEffectEvent((answer: Answer) => {
    onAnswer?.(answer);
    setAnswers({ ...answers, [key]: { answer, attempt } });
  });
  const fail = useEffectEvent((error: unknown) => {
    onFailure?.(error);
    setFailedTurn(turn);
  });

  useEffect(() => {
    if (!turn || isDone) return undefined;
    let isCurrent = true;
    send()
      .then((answer) => isCurrent && take(answer))
      .catch((error) => isCurrent && fail(error));
    return () => {
      isCurrent = false;
    };
  }, [turn, isDone]);

  const hasFailed = turn !== '' && failedTurn === turn && !isDone;
  return {
    answer: kept?.answer,
    isLoading: turn !== '' && !isDone && !hasFailed,
    hasFailed,
    loadAgain: () => setAttempt((last) => last + 1),
  };
};
