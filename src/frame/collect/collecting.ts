import { useSyncExternalStore } from 'react';
import { createListeners, onPlayerChange, serverNow } from '../../core';

interface Stage {
  isCollecting: boolean;
  /** The last attempt failed: the dialog then offers a way out. */
  hasFailed: boolean;
  /** The time of the last payment. */
  paidAt: number;
}

const WAITING: Stage = { isCollecting: false, hasFailed: false, paidAt: 0 };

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
  enter(name, { isCollecting: false, hasFailed: !isPaid, ...(isPaid && { paidAt: serverNow() }) });

/** For `onPaid`: whether the player still waits for it. If not, he was told that it has failed, and may be doing something else. */
export const isAwaited = (name: string) => stageOf(name).isCollecting;

export const useCollecting = (name: string) => useSyncExternalStore(subscribe, () => stageOf(name));

/**
 * Whether it has been paid since the list that offers it was loaded: a page is shown as the player has left it, and loads anew only
 * then.
 */
export const useIsPaidSince = (name: string, loadedAt: number) => useCollecting(name).paidAt > loadedAt;
