import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type Loaded, matchChannel, useChannel } from '../core';
import { LoadedGame } from '../frame';
import type { Id } from '../protocol';

const SETTLING_TIME = 1000;

export interface LiveViewProps<Answer> {
  matchId: Id;
  /** What `useLoad` gives. */
  load: Loaded<Answer>;
  children: (answer: Answer) => ReactNode;
}

/** What goes on while it is looked at: loaded again whenever something may have happened unheard. */
export function LiveView<Answer>({ matchId, load, children }: LiveViewProps<Answer>) {
  const { loadAgain } = load;
  const isLoaded = load.answer !== undefined;
  useChannel(matchChannel, matchId, {}, { onReturn: loadAgain });

  // What happened between the answer and the first event was not heard: by then the channel is held.
  const lookAgain = useEffectEvent(loadAgain);
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => lookAgain(), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  return <LoadedGame load={load}>{children}</LoadedGame>;
}
