import { useSyncExternalStore } from 'react';
import { onPlayerChange } from '../../core';

interface Stage {
  isCollecting: boolean;
  /** It could not be had at the last press: whoever looks at it may leave it. */
  hasFailed: boolean;
}

const WAITING: Stage = { isCollecting: false, hasFailed: false };

/** Kept by name, beside the views: a reward may be covered by something else and drawn anew. */
const stages = new Map<string, Stage>();
const listeners = new Set<() => void>();
onPlayerChange(() => stages.clear());

const stageOf = (name: string) => stages.get(name) ?? WAITING;

const enter = (name: string, stage: Partial<Stage>) => {
  stages.set(name, { ...stageOf(name), ...stage });
  listeners.forEach((listener) => listener());
};

/** False when this is being collected already. */
export const beginCollecting = (name: string) => {
  if (stageOf(name).isCollecting) return false;
  enter(name, { isCollecting: true });
  return true;
};

export const endCollecting = (name: string, isPaid: boolean) =>
  enter(name, { isCollecting: false, hasFailed: !isPaid });

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** How it stands with a reward. */
export const useCollecting = (name: string) => useSyncExternalStore(subscribe, () => stageOf(name));
