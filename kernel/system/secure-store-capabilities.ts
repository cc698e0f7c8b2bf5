import type { JsonRecord } from '@/kernel/net/values';
import { deleteSecret, readSecret, writeSecret } from '@/kernel/storage/secure-text';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { sandboxNameOf } from './sandbox-path';

export function registerSecureStoreCapabilities(): void {
  registerSecret('system.secureStore.get', '安全存储读取', async (entry) => {
    const { failed, text } = await readSecret(entry);
    // If the page were told that there is no value, it would start afresh and overwrite the one that can't be read.
    return failed ? { ok: false, reason: 'read_failed' } : { ok: true, value: text };
  });
  registerSecret('system.secureStore.set', '安全存储写入', async (entry, { value }) => ({
    ok: await writeSecret(entry, givenText(value)),
  }));
  registerSecret('system.secureStore.delete', '安全存储删除', async (entry) => ({
    ok: await deleteSecret(entry),
  }));
}

function registerSecret(
  id: string,
  label: string,
  handle: (entry: string, payload: JsonRecord) => Promise<object>,
): void {
  const handler = async (payload: JsonRecord, { appId }: CapabilityContext) => {
    const key = givenText(payload.key);
    if (!key) return { ok: false, reason: 'key_required' };
    // ":" can't occur in the workspace's name, nor "." in that of the app. So no app can build a key that names another
    // app's entry.
    const entry = `sec_${await settledWorkspaceBucket()}:${sandboxNameOf(appId)}.${key}`;
    return handle(entry, payload);
  };
  registerCapability({ id, tier: 1, label, handler });
}
