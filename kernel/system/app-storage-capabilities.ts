import {
  deleteAppStorageFromCloud,
  fetchAppStorageFromCloud,
  syncAppStorageToCloud,
} from '@/kernel/bff/checkin/app-storage';
import type { JsonRecord } from '@/kernel/net/values';
import { createKeyLine } from '@/kernel/signals/key-line';
import { deleteKv, getKv, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';

/** Where a value of an app lies, on the device and in the cloud alike. */
interface Entry {
  name: string;
  bucket: WorkspaceBucket;
}

type EntryHandler = (entry: Entry, payload: JsonRecord) => Promise<object>;

/** The cloud hears of an entry's changes in their order, and a question waits for them. */
const cloudLines = createKeyLine();
/** How often an entry was changed here: what the cloud was asked for before is older than that. */
const changes = new Map<string, number>();

export function registerAppStorageCapabilities(): void {
  registerEntry('system.storage.get', '读取应用存储', readEntry);
  registerEntry('system.storage.set', '写入应用存储', (entry, { value }) => {
    const text = givenText(value);
    noteChange(entry);
    return land(entry, setKv(entry.name, text), () => syncAppStorageToCloud(entry.name, text));
  });
  registerEntry('system.storage.delete', '删除应用存储', (entry) => {
    noteChange(entry);
    return land(entry, deleteKv(entry.name), () => deleteAppStorageFromCloud(entry.name));
  });
}

function registerEntry(id: string, label: string, handle: EntryHandler): void {
  const handler = async (payload: JsonRecord, { appId = 'app_default' }: CapabilityContext) => {
    const key = givenText(payload.key);
    if (!key) return { ok: false, reason: 'key_required' };
    const bucket = await settledWorkspaceBucket();
    return handle({ name: `app_${appId}.${bucket}:${key}`, bucket }, payload);
  };
  registerCapability({ id, tier: 0, label, handler });
}

async function readEntry(entry: Entry): Promise<object> {
  const seen = changes.get(entry.name);
  const own = await readKv(entry.name);
  // To take the cloud's word now could put an older value in the place of one that can't be read.
  if (own.failed) return { ok: false, reason: 'read_failed' };
  if (own.text !== null || entry.bucket === GUEST_BUCKET) return { ok: true, value: own.text };

  const answer = await askCloud(entry, () => fetchAppStorageFromCloud(entry.name));
  if (changes.get(entry.name) !== seen) return { ok: true, value: await getKv(entry.name) };
  // "None" would lead the page to begin anew, and to write over what the account holds.
  if (!answer?.ok) return { ok: false, reason: 'cloud_unreachable' };
  const { value } = answer.value;
  if (value !== null) void setKv(entry.name, value);
  return { ok: true, value };
}

function noteChange({ name }: Entry): void {
  changes.set(name, (changes.get(name) ?? 0) + 1);
}

/** The page waits for the device alone. */
async function land(
  entry: Entry,
  landing: Promise<boolean>,
  tell: () => Promise<boolean>,
): Promise<object> {
  const ok = await landing;
  if (ok) void askCloud(entry, tell);
  return { ok };
}

/** Null when it can't be asked, or when its account has left: the call would go out in the name of the next one. */
function askCloud<T>({ name, bucket }: Entry, call: () => Promise<T>): Promise<T | null> {
  return cloudLines(name, () => (stillCurrentWorkspace(bucket) ? call() : null)).catch(() => null);
}
