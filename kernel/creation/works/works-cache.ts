import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { createOnce } from '@/kernel/signals/single-flight';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { readWorksSnapshot, toWorksSnapshot } from './clean-snapshot';
import { type CreationWorksRead, DEFAULT_TODAY_WORKS_READ } from './creation-work';
import {
  deletedWorks,
  forgetDeletedWorks,
  markWorkDeleted,
  restoreDeletedWorks,
} from './deleted-works';

/** What the lists show at the next start, before the server has answered. */
const snapshot = createKeptRecord<CreationWorksRead>({
  prefix: 'orvanta.today.works_snapshot',
  empty: DEFAULT_TODAY_WORKS_READ,
  parse: readWorksSnapshot,
});
/** What was read in this run. */
const latest = createCell<CreationWorksRead | null>(null);
/** Moves when what is being read for somebody must not be kept any more. */
let stay = 0;

const follow = createOnce(() => {
  subscribeAccountChange(forget);
  subscribeAccountLeaving(forget);
});

const held = joinSources(
  latest,
  snapshot,
  (read, stored) => read ?? stored ?? DEFAULT_TODAY_WORKS_READ,
);

/** The works as they are known, without those that the user has deleted. */
export const cachedWorks: Source<CreationWorksRead> = joinSources(held, deletedWorks, without);

/** At once. The first call also brings back what the last run of the app left. */
export function getCachedTodayCreationWorks(): CreationWorksRead {
  if (snapshot.get() === null) void restoreWorksSnapshot();
  return cachedWorks.get();
}

export async function restoreWorksSnapshot(): Promise<CreationWorksRead> {
  follow();
  await Promise.all([snapshot.load(), restoreDeletedWorks()]);
  return cachedWorks.get();
}

/**
 * For a read that begins: gives the function that keeps its result, and answers whether it did. Not when the account
 * has gone or its works were cleared meanwhile.
 */
export function expectWorks(): (read: CreationWorksRead) => boolean {
  const isOurs = claimStay();
  return (read) => {
    if (!isOurs()) return false;
    latest.set(read);
    void snapshot.change(() => (isOurs() ? toWorksSnapshot(read) : null), { tellUser: false });
    return true;
  };
}

/** Takes a work out of all lists, for good. */
export function dropTodayCreationWork(id: string): void {
  const isOurs = claimStay();
  markWorkDeleted(id);
  void snapshot.change(
    (read) => {
      const left = without(read, deletedWorks.get());
      return left === read || !isOurs() ? null : left;
    },
    { tellUser: false },
  );
}

/** Leaves nothing of a workspace's works, by default the present one's. */
export async function clearCreationWorksSnapshot(bucket?: WorkspaceBucket): Promise<void> {
  forget();
  await Promise.all([snapshot.clearIn(bucket), forgetDeletedWorks(bucket)]);
}

function claimStay(): () => boolean {
  follow();
  const begun = stay;
  const bucket = workspaceCacheBucket();
  return () => begun === stay && stillCurrentWorkspace(bucket);
}

function forget(): void {
  stay += 1;
  latest.reset();
}

function without(read: CreationWorksRead, deleted: ReadonlySet<string>): CreationWorksRead {
  if (!read.works.some(({ id }) => deleted.has(id))) return read;
  return { ...read, works: read.works.filter(({ id }) => !deleted.has(id)) };
}
