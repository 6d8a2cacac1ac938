import { useEffect, useEffectEvent } from 'react';
import type { MutationAnswer } from '../../core';
import { collect, type Collectable } from './collect';
import { useCollecting } from './collecting';

interface Options<Answer extends MutationAnswer> extends Collectable<Answer> {
  /** Takes the dialog away when nothing is left in it to give; the way out, too, once the reward could not be had. */
  close?: () => void;
  /** The server offers it by itself for as long as it waits: what it refuses is not left standing. */
  isOffered?: boolean;
  /** By the last look the server no longer has it, wherever it was collected: it is not left standing either. */
  isGone?: boolean;
}

/** For a control that collects; its button is wrapped with `withCollectTriggerLayout`, from where the rewards fly. */
export const useCollect = <Answer extends MutationAnswer>({
  close,
  isOffered,
  isGone = false,
  ...collectable
}: Options<Answer>) => {
  const { name, onPaid, onRefused } = collectable;
  const { isCollecting, hasFailed } = useCollecting(name);
  const isOver = isGone && !isCollecting;
  const end = useEffectEvent(() => close?.());
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);
  return {
    isCollecting,
    collect: () =>
      collect({
        ...collectable,
        onPaid: (answer) => {
          onPaid?.(answer);
          close?.();
        },
        onRefused: (refusal) => {
          onRefused?.(refusal);
          if (isOffered) close?.();
        },
      }),
    leave: hasFailed ? close : undefined,
  };
};
