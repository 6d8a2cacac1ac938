import { useEffect } from 'react';
import type { Id } from '../../protocol';
import type { Channel } from './channel';
import { client } from './client';

type Handlers<Events> = { [Name in keyof Events]?: (data: Events[Name]) => void };
type WhisperHandlers<Whispers extends string> = { [Type in Whispers]?: () => void };

/**
 * Holds a channel while the view is shown: `useChannel(teamChannel, teamId, { UserDetailsChanged: … })`.
 * An id of 0 holds none. The handlers are those of the latest render.
 */
export const useChannel = <Events, Whispers extends string>(
  open: (id: Id) => Channel<Events, Whispers>,
  id: Id,
  handlers: Handlers<Events>,
  whispers: WhisperHandlers<Whispers> = {},
) => {
  useEffect(() => {
    if (!id) return undefined;
    const { name } = open(id);
    return () => client.leave(name);
  }, [open, id]);

  useEffect(() => {
    if (!id) return;
    const channel = open(id);
    for (const name in handlers) {
      const handler = handlers[name];
      if (handler) channel.listen(name, handler);
    }
    for (const type in whispers) {
      const handler = whispers[type];
      if (handler) channel.listenForWhisper(type, handler);
    }
  });
};
