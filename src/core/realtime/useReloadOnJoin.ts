import { useEffect, useEffectEvent, useRef } from 'react';
import type { Id } from '../../protocol';
import type { Channel } from './channel';
import { useChannel } from './useChannel';

/** Joining takes less: what happens after the reload arrives as a live event. */
const JOINING_TIME = 1000;

/**
 * For data that live events keep up to date: those sent between the answer and the joining of the channel are missed, so the data
 * is loaded again after joining. Returns a function that reloads soon for another reason.
 */
export const useReloadOnJoin = <Events, Whispers extends string>(
  open: (id: Id) => Channel<Events, Whispers>,
  id: Id,
  reload: () => void,
) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reloadSoon = () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      reload();
    }, JOINING_TIME);
  };
  useChannel(open, id, {}, { onReturn: reloadSoon });
  const begin = useEffectEvent(reloadSoon);
  useEffect(() => {
    if (id) begin();
    return () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
  }, [id]);
  return reloadSoon;
};
