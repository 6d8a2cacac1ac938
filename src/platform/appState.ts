import { AppState } from 'react-native';

/** "inactive" only exists on iPhones: a system sheet or the app switcher covers the game. */
export type AppLife = 'active' | 'inactive' | 'background';

const lifeOf = (state: string): AppLife => (state === 'background' || state === 'inactive' ? state : 'active');

export const getAppState = (): AppLife => lifeOf(AppState.currentState);

export const onAppStateChange = (listener: (state: AppLife) => void) => {
  const subscription = AppState.addEventListener('change', (state) => listener(lifeOf(state)));
  return () => subscription.remove();
};
