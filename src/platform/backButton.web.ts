import type { BackListener } from './backButton';
import { recordCall } from './standIn';

let listeners: BackListener[] = [];

window.addEventListener('keydown', ({ key, repeat }) => {
  if (key === 'Escape' && !repeat) [...listeners].reverse().some((listener) => listener(performance.now()));
});

/** In browsers Escape is the back button; the newest listener is called first. */
export const onBackPress = (listener: BackListener) => {
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((other) => other !== listener);
  };
};

export const exitApp = () => recordCall('backButton', 'exitApp');
