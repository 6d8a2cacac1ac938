import { useSyncExternalStore } from 'react';

const names = new Set<string>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** False when this is being collected already. */
export const beginCollecting = (name: string) => {
  if (names.has(name)) return false;
  names.add(name);
  tell();
  return true;
};

export const endCollecting = (name: string) => {
  names.delete(name);
  tell();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Also true for a view that is drawn anew while its reward is on the way. */
export const useIsCollecting = (name: string) => useSyncExternalStore(subscribe, () => names.has(name));
