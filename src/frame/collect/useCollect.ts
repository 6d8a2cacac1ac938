import { useState } from 'react';
import type { DeedAnswer } from '../../core';
import { collect, type Collectable } from './collect';
import { useIsCollecting } from './collecting';

interface Options<Answer extends DeedAnswer> extends Collectable<Answer> {
  /** Takes the dialog away when nothing is left in it to give. The way out, too, when the reward cannot be had. */
  close?: () => void;
}

/** For a control that collects; its button is wrapped with `withCollectTriggerLayout`, from where the rewards fly. */
export const useCollect = <Answer extends DeedAnswer>({ close, ...collectable }: Options<Answer>) => {
  const { name, onPaid, onRefused } = collectable;
  const [wasRefused, setWasRefused] = useState(false);
  return {
    isCollecting: useIsCollecting(name),
    collect: () =>
      collect({
        ...collectable,
        onPaid: (answer) => {
          onPaid?.(answer);
          close?.();
        },
        onRefused: (refusal) => {
          setWasRefused(true);
          onRefused?.(refusal);
        },
      }),
    leave: wasRefused ? close : undefined,
  };
};
