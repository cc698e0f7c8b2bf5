import { asText } from '@/kernel/net/values';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import type { Source } from '@/kernel/signals/cell';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { useValue } from '@/kernel/signals/use-value';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { readKv } from '@/kernel/storage/kv-store';
import { AVATAR_KEYS } from '@/kernel/storage/secure-keys';
import {
  settledWorkspaceBucket,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';

// The picture that the user has chosen on this device. The header reads it at every start: whatever changes it stands
// in `change-avatar.ts`.

const LONGEST_BUCKET = 64;

/** An address, the word for "the letter", or null for neither. A workspace that is missing has not been read. */
const known = new Map<WorkspaceBucket, string | null>();
const changes = createBroadcast();

/** The secure store takes letters, digits, "_" and "-" in this part of a key. */
export function avatarKey(bucket: WorkspaceBucket): string {
  return AVATAR_KEYS + bucket.replace(/[^A-Za-z0-9_-]/g, '_').slice(0, LONGEST_BUCKET);
}

export function holdCustomAvatar(bucket: WorkspaceBucket, value: string | null): void {
  if (known.get(bucket) === value) return;
  known.set(bucket, value);
  changes.emit();
}

const readBucket = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
  const before = known.get(bucket);
  const { failed, text } = await readKv(avatarKey(bucket));
  // What was chosen meanwhile is newer.
  if (failed || known.get(bucket) !== before) return;
  const value = asText(text);
  // Such an address led to a picture in the memory of a page that is gone.
  holdCustomAvatar(bucket, value?.startsWith('blob:') ? null : value);
});

export async function loadCustomAvatar(): Promise<string | null> {
  const bucket = await settledWorkspaceBucket();
  if (!known.has(bucket)) await readBucket(bucket);
  return known.get(bucket) ?? null;
}

const follow = createOnce(() => {
  subscribeAccountChange(() => {
    changes.emit();
    void loadCustomAvatar();
  });
  subscribeKvChange(AVATAR_KEYS, () => void readBucket(workspaceCacheBucket(), true));
});

/** That of the present workspace, which may be the word for "the letter". */
export const customAvatar: Source<string | null> = {
  get: () => known.get(workspaceCacheBucket()) ?? null,
  subscribe(listener) {
    const tell = () => listener(customAvatar.get());
    const unsubscribe = changes.subscribe(tell);
    follow();
    void loadCustomAvatar();
    return unsubscribe;
  },
};

export function useCustomAvatar(): string | null {
  return useValue(customAvatar);
}
