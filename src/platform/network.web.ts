import { onRaised } from './standIn';

/** Browsers tell only that there is a network again; a test may raise the change. */
export const onNetworkChange = (listener: () => void) => {
  window.addEventListener('online', listener);
  const leave = onRaised('network.change', listener);
  return () => {
    window.removeEventListener('online', listener);
    leave();
  };
};
