import type { NetworkState } from 'expo-network';
import { safeRequire } from './optional-modules';

/** Tells whether the device has a network, now and on each change. Where nobody knows, it tells nothing. */
export function followConnection(tell: (connected: boolean) => void): void {
  const network = safeRequire('expo-network');
  if (!network) return;
  // Whether the internet can be reached is no question: some countries block what the system tries it with.
  const read = ({ isConnected }: NetworkState) => tell(isConnected !== false);
  network.addNetworkStateListener(read);
  network
    .getNetworkStateAsync()
    .then(read)
    .catch(() => undefined);
}
