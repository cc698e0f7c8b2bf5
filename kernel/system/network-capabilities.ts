/*
 * Tells a page whether the device is connected. The state comes from expo-network if that answers,
 * and otherwise from a short request to the backend. The info capability hands on what the status
 * capability says, and assumes a connection if that one isn't registered.
 */
import type { NetworkState } from 'expo-network';
import { DEFAULT_API_BASE_URL } from '@/kernel/env/resolve-endpoints';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { getCapability, registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';

const PROBE_MS = 2_500;

/** For a capability that another one asks, on behalf of no page. */
const SYSTEM: CapabilityContext = {
  appId: 'system',
  userId: 'system',
  tenantId: 'system',
  injectScript: () => undefined,
  allowCapture: () => undefined,
  registerCleanup: () => undefined,
};

export function registerNetworkCapabilities(): void {
  registerCapability({
    id: 'system.network.status',
    tier: 0,
    label: '获取网络状态',
    handler: async () => (await readNetworkState()) ?? (await probe()),
  });
  registerCapability({
    id: 'system.network.info',
    tier: 0,
    label: '获取网络连接信息',
    // The lookup happens at each call, so the two may be registered in either order.
    handler: () =>
      getCapability('system.network.status')?.handler({}, SYSTEM) ?? {
        ok: true,
        isConnected: true,
        type: 'unknown',
      },
  });
}

/** The kinds of connection in small letters, as the probe names them. */
export function describeNetwork({ isConnected, isInternetReachable, type }: NetworkState) {
  return { isConnected, type: type?.toLowerCase() ?? 'unknown', isInternetReachable };
}

async function readNetworkState(): Promise<object | null> {
  try {
    // A module that isn't there and a call that rejects both end as null, which sends the status
    // handler on to the probe.
    const state = await safeRequire('expo-network')?.getNetworkStateAsync();
    return state ? { ok: true, ...describeNetwork(state), details: state } : null;
  } catch {
    return null;
  }
}

/** Any answer from the backend, even an error, shows that there is a connection. */
async function probe(): Promise<object> {
  const patience = new AbortController();
  // Without the abort a silent backend could hold the page's answer up for long. After 2,500 ms
  // the fetch rejects and counts as no connection.
  const timer = setTimeout(() => patience.abort(), PROBE_MS);
  try {
    await fetch(`${DEFAULT_API_BASE_URL}/healthz`, { method: 'HEAD', signal: patience.signal });
    return { ok: true, isConnected: true, type: 'unknown' };
  } catch {
    return { ok: true, isConnected: false, type: 'none' };
  } finally {
    // Runs after either return, so no timer is left behind once the answer is known.
    clearTimeout(timer);
  }
}
