import { askAsUser, type Call } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';

export const APP_STORAGE_PATH = '/api/v1/mobile/app-storage';

const TIMEOUT_MS = 5000;

// What micro-apps keep, in the user's account. The key is the one that it has on the device. A guest has no such place.

/** Null when the account holds nothing there, or can't be asked. */
export function fetchAppStorageFromCloud(key: string): Promise<string | null> {
  const call = { path: APP_STORAGE_PATH, query: { key }, timeoutMs: TIMEOUT_MS };
  return askAsUser(call, (body) => {
    const payload = parseMobileEnvelope(body);
    const holds = isRecord(payload) && payload.exists === true;
    return holds && typeof payload.value === 'string' ? payload.value : null;
  }).then(valueOr(null));
}

export function syncAppStorageToCloud(key: string, value: string): Promise<boolean> {
  return succeeds({ path: APP_STORAGE_PATH, body: { key, value } });
}

export function deleteAppStorageFromCloud(key: string): Promise<boolean> {
  return succeeds({ path: APP_STORAGE_PATH, method: 'delete', query: { key } });
}

async function succeeds(call: Call): Promise<boolean> {
  return (await askAsUser({ ...call, timeoutMs: TIMEOUT_MS }, () => true)).ok;
}
