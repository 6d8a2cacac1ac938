import { useEffect, useEffectEvent } from 'react';
import type { Loaded } from '../core';
import { BackButton } from '../ui';
import { LoadedView, type LoadedViewProps } from './LoadedView';

const RETRY_DELAY = 3000;

/** The game goes on, and nobody sees that he looks at an old state of it: it is asked for until it comes. */
const useRetry = <Answer,>({ answer, hasFailed, loadAgain }: Loaded<Answer>) => {
  const isOld = answer !== undefined && hasFailed;
  const retry = useEffectEvent(loadAgain);
  useEffect(() => {
    if (!isOld) return;
    const timer = setTimeout(() => retry(), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [isOld]);
};

/** What is played on a screen: the player can go back while it loads. */
export function LoadedGame<Answer>({ load, children }: LoadedViewProps<Answer>) {
  useRetry(load);
  return (
    <>
      {load.answer === undefined && <BackButton />}
      <LoadedView load={load}>{children}</LoadedView>
    </>
  );
}
