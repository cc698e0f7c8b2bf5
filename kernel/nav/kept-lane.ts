import { setKv } from '@/kernel/storage/kv-store';
import {
  settledWorkspaceBucket,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { readCarriedKv } from '@/kernel/workspace/guest-carry';
import { type RecordPrefix, recordKey } from '@/kernel/workspace/stored-records';

/** The choice last made on a screen, kept per workspace, so that the next visit starts there. */
export interface KeptLane<T extends string> {
  load(): Promise<T | null>;
  keep(value: string): void;
}

export function createKeptLane<T extends string>(
  prefix: RecordPrefix,
  sanitise: (text: string) => T | null,
): KeptLane<T> {
  const keyIn = (bucket: WorkspaceBucket) => recordKey(prefix, bucket);
  const merge = (account: string, guest: string) => (sanitise(guest) === null ? account : guest);
  return {
    async load() {
      // At a start the account may not be known yet, and its choice is not the guest's.
      await settledWorkspaceBucket();
      const stored = await readCarriedKv(keyIn, merge);
      return stored === null ? null : sanitise(stored);
    },
    keep(value) {
      const valid = sanitise(value);
      if (valid !== null) void setKv(keyIn(workspaceCacheBucket()), valid);
    },
  };
}
