import { subscribeAccountChange } from '@/kernel/session/session-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { GUEST_BUCKET, type WorkspaceBucket, workspaceCacheBucket } from './bucket';
import { carryBeforeLeaving, keepBoth, readCarried } from './guest-carry';
import { guestNoteChats, type RecordPrefix, recordKey, STORED_RECORDS } from './stored-records';

const CARRIED = (Object.keys(STORED_RECORDS) as RecordPrefix[]).filter(
  (prefix) => STORED_RECORDS[prefix].guest === 'carried',
);

/** The account into which everything has moved. */
let done: WorkspaceBucket | null = null;

/**
 * Moves what a guest wrote into the account soon after the sign-in. By itself each record moves when its screen is
 * opened, which may never be.
 */
export function bindRecordCarry(): void {
  const carrySoon = () => void runWhenIdle(() => void carryRecords());
  subscribeAccountChange((session, before) => {
    done = null;
    if (before.kind === 'guest' && session.kind === 'signed-in') carrySoon();
  });
  // The app may have ended before the last sign-in had moved everything.
  carrySoon();
}

async function carryRecords(): Promise<void> {
  const bucket = workspaceCacheBucket();
  if (bucket === GUEST_BUCKET) return;
  const chats = await guestNoteChats();
  const reads = await Promise.all([
    ...CARRIED.map((prefix) => readCarried((of) => recordKey(prefix, of), keepBoth)),
    ...chats.map((keyOf) => readCarried(keyOf)),
  ]);
  // What could not be read has not moved. The sign-out would delete it.
  const isWhole = reads.every(({ failed }) => !failed);
  if (isWhole && bucket === workspaceCacheBucket()) done = bucket;
}

/** Null when nothing of a guest's is left to move. */
export function carryLeftRecords(): Promise<unknown> | null {
  const bucket = workspaceCacheBucket();
  if (bucket === GUEST_BUCKET || bucket === done) return null;
  return Promise.all([
    ...CARRIED.map((prefix) => carryBeforeLeaving((of) => recordKey(prefix, of), bucket, keepBoth)),
    guestNoteChats().then((chats) =>
      Promise.all(chats.map((keyOf) => carryBeforeLeaving(keyOf, bucket))),
    ),
  ]);
}
