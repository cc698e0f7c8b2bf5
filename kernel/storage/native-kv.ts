import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { AsyncStorage as plain } from 'expo-sqlite/kv-store';
import { isSecureKey, SESSION_KEY } from './secure-keys';

// Each of these rejects when the platform refuses; the store above turns that into a value.

export async function readNative(key: string): Promise<string | null> {
  if (!isSecureKey(key)) return plain.getItemAsync(key);
  const value = await getItemAsync(key);
  if (key !== SESSION_KEY) return value;
  if (value === null) return moveToSecureStore(key);
  dropPlainCopy(key);
  return value;
}

export async function writeNative(key: string, value: string): Promise<void> {
  if (isSecureKey(key)) await setItemAsync(key, value);
  else await plain.setItemAsync(key, value);
}

export async function removeNative(key: string): Promise<void> {
  if (isSecureKey(key)) await deleteItemAsync(key);
  else await plain.removeItemAsync(key);
}

/** The keys of the plain store. */
export function listNative(): Promise<string[]> {
  return plain.getAllKeysAsync();
}

/**
 * Deletes the copy in the plain store. It may still be there after the move to the secure store, since a removal can
 * fail.
 */
function dropPlainCopy(key: string): void {
  plain.removeItemAsync(key).catch(() => undefined);
}

/** Earlier releases kept the session in the plain store. */
async function moveToSecureStore(key: string): Promise<string | null> {
  const value = await plain.getItemAsync(key);
  if (value === null) return null;
  try {
    await setItemAsync(key, value);
    await plain.removeItemAsync(key);
  } catch {
    // The value has been read all the same, and the next read tries the move again.
  }
  return value;
}
