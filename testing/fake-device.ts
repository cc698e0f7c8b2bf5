import { isSecureKey } from '@/kernel/storage/secure-keys';

type Operation = 'read' | 'write' | 'remove';

/**
 * The device's stores in every unit test, in memory and able to fail. Each test finds them empty; they outlive
 * `endApp()`, as the real ones outlive the app.
 */
export const device = createFakeStore();
/** Where the session lies, and what else is not for the plain store. */
export const secureStore = createFakeStore();

export function readNative(key: string): Promise<string | null> {
  return storeOf(key).read(key);
}

export function writeNative(key: string, value: string): Promise<void> {
  return storeOf(key).write(key, value);
}

export function removeNative(key: string): Promise<void> {
  return storeOf(key).remove(key);
}

export async function listNative(): Promise<string[]> {
  return [...device.values.keys()];
}

function storeOf(key: string) {
  return isSecureKey(key) ? secureStore : device;
}

function createFakeStore() {
  const operate = async (operation: Operation, key: string) => {
    if (store.busy) await store.busy;
    if (store.refuses(operation, key)) throw new Error(`${operation} refused`);
  };
  const store = {
    values: new Map<string, string>(),
    /** Every write and removal that was tried, refused ones too. */
    tried: [] as string[],
    /** Whether the operation on that key fails. */
    refuses: (_operation: Operation, _key: string): boolean => false,
    /** What each operation waits for. */
    busy: null as Promise<unknown> | null,

    async read(key: string): Promise<string | null> {
      await operate('read', key);
      return store.values.get(key) ?? null;
    },
    async write(key: string, value: string): Promise<void> {
      store.tried.push(`${key}=${value}`);
      await operate('write', key);
      store.values.set(key, value);
    },
    async remove(key: string): Promise<void> {
      store.tried.push(`-${key}`);
      await operate('remove', key);
      store.values.delete(key);
    },
    reset(): void {
      store.values.clear();
      store.tried = [];
      store.refuses = () => false;
      store.busy = null;
    },
  };
  return store;
}
