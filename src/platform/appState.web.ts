import type { AppLife } from './appState';

export type { AppLife };

export const getAppState = (): AppLife => (document.visibilityState === 'hidden' ? 'background' : 'active');

export const onAppStateChange = (listener: (state: AppLife) => void) => {
  const tell = () => listener(getAppState());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
};
