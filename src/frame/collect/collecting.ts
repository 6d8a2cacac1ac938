import { useSyncExternalStore } from 'react';
import { createListeners, onPlayerChange } from '../../core';

interface Stage {
  isCollecting: boolean;
  /** The last attempt failed: the dialog then offers a way out. */
  hasFailed: boolean;
}

const WAITING: Stage = { isCollecting: false, hasFailed: false };

/** Kept by the reward's name, outside the views, which may be unmounted while it is collected. */
const stages = new Map<string, Stage>();
const { notify, subscribe } = createListeners();
onPlayerChange(() => stages.clear());

const stageOf = (name: string) => stages.get(name) ?? WAITING;

const enter = (name: string, stage: Partial<Stage>) => {
  stages.set(name, { ...stageOf(name), ...stage });
  notify();
};

/** False if it is being collected already. */
export const beginCollecting = (name: string) => {
  if (stageOf(name).isCollecting) return false;
  enter(name, { isCollecting: true });
  return true;
};

export const endCollecting = (name: string, isPaid: boolean) =>
  enter(name, { isCollecting: false, hasFailed: !isPaid });

export const useCollecting = (name: string) => useSyncExternalStore(subscribe, () => stageOf(name));
