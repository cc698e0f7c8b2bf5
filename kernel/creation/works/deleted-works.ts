import { deleteCreationJob } from '@/kernel/bff/creation/jobs-api';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { createOnce } from '@/kernel/signals/single-flight';
import {
  GUEST_BUCKET,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

type Ids = ReadonlySet<string>;

/** The works that the user has deleted, for all lists that may still name them. */
const kept = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.today.deleted_works',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : null),
});
/**
 * Works deleted since the app started. They disappear at once, before the stored ones are read. Guests have only these.
 */
const dropped = createCell<Ids>(new Set());

const follow = createOnce(() => subscribeAccountChange(dropped.reset));

export const deletedWorks: Source<Ids> = joinSources(
  kept,
  dropped,
  (ids, recent) => new Set([...(ids ?? []), ...recent]),
);

export async function restoreDeletedWorks(): Promise<Ids> {
  await kept.load();
  return deletedWorks.get();
}

export function isDeletedWork(id: string): boolean {
  return deletedWorks.get().has(id.trim());
}

export function markWorkDeleted(id: string): void {
  const workId = id.trim();
  if (!workId) return;
  follow();
  dropped.set(new Set([...dropped.get(), workId]));
  const bucket = workspaceCacheBucket();
  if (bucket === GUEST_BUCKET) return;
  void kept.change((ids) =>
    ids.includes(workId) || !stillCurrentWorkspace(bucket) ? null : [...ids, workId],
  );
}

/** Deletions that the server had not heard of, or has refused. */
const deletedAgain = new Set<string>();

/**
 * The server still lists these works. Those that were deleted here are deleted again, but only once per start: the
 * server may refuse.
 */
export function deleteAgain(listed: readonly string[]): void {
  for (const id of listed) {
    if (!isDeletedWork(id) || deletedAgain.has(id)) continue;
    deletedAgain.add(id);
    void deleteCreationJob(id);
  }
}
