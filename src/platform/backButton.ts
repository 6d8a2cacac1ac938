import { BackHandler } from 'react-native';

/** Returns true if it has handled the press. `pressedAt` tells when that was, however long the phone was busy since. */
export type BackListener = (pressedAt: number) => boolean;

/** The newest listener is called first. */
export const onBackPress = (listener: BackListener) => {
  const listen = () => BackHandler.addEventListener('hardwareBackPress', ({ timeStamp }) => listener(timeStamp));
  let subscription: ReturnType<typeof listen> | undefined;
  let isOver = false;
  // React Navigation goes back by itself, and begins to listen right after the views that appear together with it. The game waits
  // for that, to be asked before it.
  queueMicrotask(() => {
    if (!isOver) subscription = listen();
  });
  return () => {
    isOver = true;
    subscription?.remove();
  };
};

export const exitApp = () => BackHandler.exitApp();
