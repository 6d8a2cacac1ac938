import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/**
 * Calls back when the phone has come to another kind of network, such as from Wi-Fi to mobile data. Android reports the same one
 * many times a minute.
 */
export const onNetworkChange = (listener: () => void) => {
  let last: NetworkState['type'];
  const follow = ({ type, isConnected }: NetworkState) => {
    if (!isConnected || !type) return;
    if (last && type !== last) listener();
    last = type;
  };
  const subscription = addNetworkStateListener(follow);
  getNetworkStateAsync().then(
    (state) => last ?? follow(state),
    () => undefined,
  );
  return () => subscription.remove();
};
