import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { createKeyLine } from '@/kernel/signals/key-line';
import { deleteKv, type KvRead, listKv, setKv } from './kv-store';

/**
 * The beginning of the marks in the plain store that tell which secrets there are: the secure store can't list its
 * keys. The secrets themselves never lie here.
 */
const MARK = 'orvanta.secret:';

/** Runs the tasks of one key in turn, so that a secret and its mark come and go together. */
const lines = createKeyLine();

/** The text kept in the device's secure store under the key. */
export async function readSecret(key: string): Promise<KvRead> {
  try {
    return { failed: false, text: await getItemAsync(entryName(key)) };
  } catch {
    return { failed: true, text: null };
  }
}

/** Resolves to whether the device keeps it. A refused secret is not kept anywhere else. */
export function writeSecret(key: string, text: string): Promise<boolean> {
  return lines(key, async () => {
    // The mark is written first, so that there is never a secret which nobody can find.
    if (!(await setKv(MARK + key, '1'))) return false;
    return lands(setItemAsync(entryName(key), text));
  });
}

/** Resolves to whether it is gone. */
export function deleteSecret(key: string): Promise<boolean> {
  return lines(key, async () => {
    if (!(await lands(deleteItemAsync(entryName(key))))) return false;
    await deleteKv(MARK + key);
    return true;
  });
}

/** The keys of all that may be there. */
export async function listSecrets(): Promise<string[]> {
  const keys = await listKv();
  return keys.filter((key) => key.startsWith(MARK)).map((key) => key.slice(MARK.length));
}

/** The store takes letters, digits, ".", "-" and "_" alone. No two keys give the same name. */
function entryName(key: string): string {
  const plain = key.replace(/[^A-Za-z0-9.-]/g, (sign) => `_${sign.charCodeAt(0).toString(16)}_`);
  return `secret.${plain}`;
}

function lands(operation: Promise<void>): Promise<boolean> {
  return operation.then(
    () => true,
    () => false,
  );
}
