import { useEffect, useEffectEvent } from 'react';
import { useCloseModal } from './modal/useCloseModal';

/** Closes the modal when what it is about has gone: an offer, a season. */
export const useCloseWithout = (isThere: boolean) => {
  const close = useEffectEvent(useCloseModal());
  useEffect(() => {
    if (!isThere) close();
  }, [isThere]);
};
