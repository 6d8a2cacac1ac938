import { useState } from 'react';
import { showRefusal } from '../../core';
import { collect, type Collectable, type CollectAnswer } from './collect';
import { useIsCollecting } from './collecting';

/** For a control that collects; its button is wrapped with `withCollectTriggerLayout`, from where the rewards fly. */
export const useCollect = <Given extends CollectAnswer>(collectable: Collectable<Given>) => {
  const { name, close, complain = showRefusal } = collectable;
  const [wasRefused, setWasRefused] = useState(false);
  const hearRefusal: typeof complain = (refusal) => {
    setWasRefused(true);
    complain(refusal);
  };
  return {
    isCollecting: useIsCollecting(name),
    collect: () => collect({ ...collectable, complain: hearRefusal }),
    /** The way out of a modal whose reward cannot be had. */
    leave: wasRefused ? close : undefined,
  };
};
