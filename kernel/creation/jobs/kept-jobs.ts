import { listOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { subscribeAccountLeaving } from '@/kernel/session/account-leaving';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createJobsKey } from '@/kernel/workspace/stored-records';
import { sanitizeSnapshotWork } from './clean-kept-job';
import type { CreateJob } from './create-job';
import { withoutInlineMedia } from './inline-media';

/** Who is signing out, or deleting the account: what is still under way for them leaves nothing on the device. */
let leaving: WorkspaceBucket | null = null;

const followLeaving = createOnce(() => {
  subscribeAccountLeaving(() => {
    leaving = workspaceCacheBucket();
  });
  subscribeAccountChange(() => {
    leaving = null;
  });
});

/** What the last run of the app left, for the time until the server answers. Null for none. */
export async function readKeptJobs(bucket: WorkspaceBucket): Promise<CreateJob[] | null> {
  followLeaving();
  const rows = listOf(parseJson(await getKv(createJobsKey(bucket))), [], (row) =>
    isCreateJob(row) ? sanitizeSnapshotWork(row) : null,
  );
  return rows?.length ? rows : null;
}

export async function keepJobs(bucket: WorkspaceBucket, rows: readonly CreateJob[]): Promise<void> {
  if (leaving === bucket) return;
  await setKv(createJobsKey(bucket), JSON.stringify(rows.map(toKept)));
}

/** Whole texts, and media inside of their addresses, would fill a device's store. */
function toKept({ body, panels, ...row }: CreateJob): CreateJob {
  return withoutInlineMedia(row);
}

function isCreateJob(row: unknown): row is CreateJob {
  return (
    isRecord(row) &&
    typeof row.id === 'string' &&
    typeof row.kind === 'string' &&
    typeof row.status === 'string'
  );
}
