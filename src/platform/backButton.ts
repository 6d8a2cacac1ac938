import { BackHandler } from 'react-native';

/** The newest listener is called first; one that returns true has handled the press. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();
