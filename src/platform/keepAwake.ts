import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let locks = 0;

/** Keeps the screen on until the returned function is called. Several callers can do so at the same time. */
export const keepAwake = (): (() => void) => {
  const tag = `game ${++locks}`;
  const lit = activateKeepAwakeAsync(tag).catch(() => undefined);
  return () => {
    void lit.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
  };
};
