import { useEffect, useEffectEvent, useState } from 'react';
import { useCloseModal } from './modal/useCloseModal';

/** Closes the modal when what it is about has gone: an offer, a season. */
export const useCloseWithout = (isThere: boolean) => {
  const close = useEffectEvent(useCloseModal());
  useEffect(() => {
    if (!isThere) close();
  }, [isThere]);
};

/** For a modal about a lack: it closes when the player has got more, by whatever way. `trifle` is what does not count yet. */
export const useCloseWithMore = (balance: number, trifle = 0) => {
  const [least, setLeast] = useState(balance);
  if (balance < least) setLeast(balance);
  useCloseWithout(balance <= least + trifle);
};
