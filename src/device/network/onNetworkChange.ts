import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether the device is connected, now and at each change; gives the way to stop. */
export function onNetworkChange(listener: (isConnected: boolean) => void): () => void {
  let isListening = true;
  const report = ({ isConnected = true }: NetworkState) => {
    if (isListening) listener(isConnected);
  };
  const subscription = addNetworkStateListener(report);
  // A first report, so that listeners notice when a device that starts offline finds a network.
  getNetworkStateAsync().then(report, () => {});
  return () => {
    isListening = false;
    subscription.remove();
  };
}
