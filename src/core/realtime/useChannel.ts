import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../protocol';
import type { Channel } from './channel';
import { client } from './client';

type Handlers<Events> = { [Name in keyof Events]?: (data: Events[Name]) => void };

interface Options<Whispers extends string> {
  whispers?: { [Type in Whispers]?: () => void };
  /** The channel was joined, for the first time or again: earlier events were missed. */
  onReturn?: () => void;
}

/**
 * Joins a channel while the view is mounted: `useChannel(teamChannel, teamId, { UserDetailsChanged: … })`. An id of 0 joins none.
 * The handlers are those of the latest render; any number of views may share a channel.
 */
export const useChannel = <Events, Whispers extends string>(
  open: (id: Id) => Channel<Events, Whispers>,
  id: Id,
  handlers: Handlers<Events>,
  { whispers = {}, onReturn }: Options<Whispers> = {},
) => {
  useEffect(() => (id ? open(id).hold() : undefined), [open, id]);

  useEffect(() => {
    if (!id) return undefined;
    const channel = open(id);
    const ends: (() => void)[] = [];
    for (const name in handlers) {
      const handler = handlers[name];
      if (!handler) continue;
      channel.listen(name, handler);
      ends.push(() => channel.remove(name, handler));
    }
    for (const type in whispers) {
      const handler = whispers[type];
      if (!handler) continue;
      channel.listenForWhisper(type, handler);
      ends.push(() => channel.removeWhisper(type, handler));
    }
    return () => ends.forEach((end) => end());
  });

  const comeBack = useEffectEvent(() => onReturn?.());
  useEffect(() => {
    if (!id) return undefined;
    let hasHeardAll = client.isReady;
    return client.onReady(() => {
      if (!hasHeardAll) comeBack();
      hasHeardAll = false;
    });
  }, [id]);
};
