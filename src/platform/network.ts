import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';

/**
 * Calls back when the phone has come to another kind of network, such as from Wi-Fi to mobile data, or has a network again. Android
 * reports the same one many times a minute.
 */
export const onNetworkChange = (listener: () => void) => {
  let last: NetworkState['type'];
  const follow = ({ type, isConnected }: NetworkState) => {
    const now = isConnected ? type : NetworkStateType.NONE;
    if (last && now !== last && isConnected) listener();
    last = now;
  };
  const subscription = addNetworkStateListener(follow);
  getNetworkStateAsync().then(
    (state) => last ?? follow(state),
    () => undefined,
  );
  return () => subscription.remove();
};
