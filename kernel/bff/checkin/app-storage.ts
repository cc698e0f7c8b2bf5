import { askAsUser, type Call } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';

export const APP_STORAGE_PATH = '/api/v1/mobile/app-storage';

const TIMEOUT_MS = 5000;

// What micro-apps keep, in the user's account. The key is the one that it has on the device. A guest has no such place.

/** The value is null when the account holds nothing there, which is not the same as a failure to ask. */
export async function fetchAppStorageFromCloud(
  key: string,
): Promise<Result<{ value: string | null }>> {
  const call = { path: APP_STORAGE_PATH, query: { key }, timeoutMs: TIMEOUT_MS };
  const answer = await askAsUser(call, (body) => {
    const payload = parseMobileEnvelope(body);
    if (!isRecord(payload)) return null;
    const holds = payload.exists === true && typeof payload.value === 'string';
    return { value: holds ? (payload.value as string) : null };
  });
  const isNone = !answer.ok && answer.failure.status === 404;
  return isNone ? { ok: true, value: { value: null } } : answer;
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
