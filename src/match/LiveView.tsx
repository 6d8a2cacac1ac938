import type { ReactNode } from 'react';
import { type Loaded, matchChannel, useReloadOnJoin } from '../core';
import { LoadedGame } from '../frame';
import type { Id } from '../protocol';

interface LiveViewProps<Answer> {
  matchId: Id;
  /** What `useLoad` gives. */
  load: Loaded<Answer>;
  children: (answer: Answer) => ReactNode;
}

/** What goes on while it is looked at. */
export function LiveView<Answer>({ matchId, load, children }: LiveViewProps<Answer>) {
  useReloadOnJoin(matchChannel, load.answer === undefined ? 0 : matchId, load.loadAgain);
  return <LoadedGame load={load}>{children}</LoadedGame>;
}
