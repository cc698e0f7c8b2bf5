/**
 * The device's store for tests, in memory and able to fail:
 * `jest.mock('@/kernel/storage/native-kv', () => jest.requireActual('@/kernel/storage/fake-device'))`
 */
export const device = {
  values: new Map<string, string>(),
  /** Every write and removal that was tried, refused ones too. */
  tried: [] as string[],
  /** Whether the operation on that key fails. */
  refuses: (_operation: 'read' | 'write' | 'remove', _key: string): boolean => false,
  reset(): void {
    device.values.clear();
    device.tried = [];
    device.refuses = () => false;
  },
};

export async function readNative(key: string): Promise<string | null> {
  if (device.refuses('read', key)) throw new Error('read refused');
  return device.values.get(key) ?? null;
}

export async function writeNative(key: string, value: string): Promise<void> {
  device.tried.push(`${key}=${value}`);
  if (device.refuses('write', key)) throw new Error('write refused');
  device.values.set(key, value);
}

export async function removeNative(key: string): Promise<void> {
  device.tried.push(`-${key}`);
  if (device.refuses('remove', key)) throw new Error('removal refused');
  device.values.delete(key);
}

export async function listNative(): Promise<string[]> {
  return [...device.values.keys()];
}
