import { AppState } from 'react-native';

/** "inactive" is an iPhone's state while a system sheet or the app switcher lies over the game. */
export type AppLife = 'active' | 'inactive' | 'background';

const lifeOf = (state: string): AppLife => (state === 'background' || state === 'inactive' ? state : 'active');

export const getAppState = (): AppLife => lifeOf(AppState.currentState);

export const onAppStateChange = (listener: (state: AppLife) => void) => {
  const subscription = AppState.addEventListener('change', (state) => listener(lifeOf(state)));
  return () => subscription.remove();
};
