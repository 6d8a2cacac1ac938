import { useEffect, useEffectEvent, useState } from 'react';
import { type MutationAnswer, serverNow } from '../../core';
import { collect, type Collectable } from './collect';
import { useCollecting, useIsPaidSince } from './collecting';

interface Options<Answer extends MutationAnswer> extends Collectable<Answer> {
  /** Closes the dialog once the reward is paid. After a failed attempt it is also returned as `leave`. */
  close?: () => void;
  /** The server offers the reward again at each visit, so the dialog may close when it refuses. */
  isOffered?: boolean;
  /** The latest data no longer lists the reward, perhaps because it was collected on another device: the dialog closes. */
  isGone?: boolean;
}

/** For a control that collects a reward. Wrap its button with `withCollectTriggerLayout`: the rewards fly from there. */
export const useCollect = <Answer extends MutationAnswer>({
  close,
  isOffered,
  isGone = false,
  ...collectable
}: Options<Answer>) => {
  const { name, onPaid, onRefused } = collectable;
  const { isCollecting, hasFailed } = useCollecting(name);
  // By a press in the same dialog, which was closed and opened again before the answer.
  const [openedAt] = useState(serverNow);
  const isPaid = useIsPaidSince(name, openedAt);
  const isOver = (isGone || isPaid) && !isCollecting;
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
