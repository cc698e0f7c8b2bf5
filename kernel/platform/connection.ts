import type { NetworkState } from 'expo-network';
import { safeRequire } from './optional-modules';

/** Tells whether the device has a network, now and on each change. Where nobody knows, it tells nothing. */
export function followConnection(tell: (connected: boolean) => void): void {
  const network = safeRequire('expo-network');
  if (!network) return;
  // Only the network counts, not whether the system says that it reaches the internet: some countries block the address
  // that it tries.
  const read = ({ isConnected }: NetworkState) => tell(isConnected !== false);
  network.addNetworkStateListener(read);
  network
    .getNetworkStateAsync()
    .then(read)
    .catch(() => undefined);
}
