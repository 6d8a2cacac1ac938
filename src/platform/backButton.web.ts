import { recordCall } from './standIn';

let listeners: (() => boolean)[] = [];

window.addEventListener('keydown', ({ key, repeat }) => {
  if (key === 'Escape' && !repeat) [...listeners].reverse().some((listener) => listener());
});

/** In browsers Escape is the back button; the newest listener is called first. */
export const onBackPress = (listener: () => boolean) => {
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((other) => other !== listener);
  };
};

export const exitApp = () => recordCall('backButton', 'exitApp');
