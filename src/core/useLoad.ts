import { useEffect, useEffectEvent, useState } from 'react';

interface Load<Answer> {
  request: () => Promise<Answer>;
  onAnswer?: (answer: Answer) => void;
  onFailure?: (error: unknown) => void;
}

/** Loads anew for each key, nothing without one. What arrives for an earlier key, or after the view has gone, is dropped. */
export const useLoad = <Answer>(key: string | number, { request, onAnswer, onFailure }: Load<Answer>) => {
  const [attempt, setAttempt] = useState(1);
  const [ended, setEnded] = useState({ turn: '', hasFailed: false });
  const turn = key ? `${key}/${attempt}` : '';
  const send = useEffectEvent(request);
  const take = useEffectEvent((answer: Answer) => onAnswer?.(answer));
  const fail = useEffectEvent((error: unknown) => onFailure?.(error));

  useEffect(() => {
    if (!turn) return undefined;
    let isCurrent = true;
    send()
      .then((answer) => {
        if (!isCurrent) return;
        take(answer);
        setEnded({ turn, hasFailed: false });
      })
      .catch((error) => {
        if (!isCurrent) return;
        fail(error);
        setEnded({ turn, hasFailed: true });
      });
    return () => {
      isCurrent = false;
    };
  }, [turn]);

  const isLoading = turn !== '' && ended.turn !== turn;
  return { isLoading, hasFailed: ended.turn === turn && ended.hasFailed, loadAgain: () => setAttempt(attempt + 1) };
};
