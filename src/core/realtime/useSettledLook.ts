import { useEffect, useEffectEvent, useRef } from 'react';
import type { Id } from '../../protocol';
import type { Channel } from './channel';
import { useChannel } from './useChannel';

/** By then the channel is held. */
const SETTLING_TIME = 1000;

/**
 * For what is loaded and then kept up to date by live events: those between the answer and the first one that arrives are missed,
 * so it is loaded once more. Returns the way to have it looked at soon for another reason.
 */
export const useSettledLook = <Events, Whispers extends string>(
  open: (id: Id) => Channel<Events, Whispers>,
  id: Id,
  look: () => void,
) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lookSoon = () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      look();
    }, SETTLING_TIME);
  };
  useChannel(open, id, {}, { onReturn: lookSoon });
  const begin = useEffectEvent(lookSoon);
  useEffect(() => {
    if (id) begin();
    return () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
  }, [id]);
  return lookSoon;
};
