import { BackHandler } from 'react-native';

/** The newest listener is asked first; one that answers true has dealt with the press. */
export const onBackPress = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const exitApp = () => BackHandler.exitApp();
