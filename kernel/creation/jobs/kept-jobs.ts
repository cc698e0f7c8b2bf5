import { CREATION_KINDS } from '@/kernel/bff/creation/creation-job';
import { readWordings } from '@/kernel/bff/creation/parse-job';
import { flagOf, idOf, listOf, numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';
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

/** The workspace that is being left by signing out or deleting the account. Late answers must not be stored for it. */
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
  const rows = listOf(parseJson(await getKv(createJobsKey(bucket))), [], (row) => {
    const job = readKept(row);
    return job && sanitizeSnapshotWork(job);
  });
  return rows?.length ? rows : null;
}

export async function keepJobs(bucket: WorkspaceBucket, rows: readonly CreateJob[]): Promise<void> {
  if (leaving === bucket) return;
  await setKv(createJobsKey(bucket), JSON.stringify(rows.map(toKept)));
}

/** Whole texts, and media inside of their addresses, would fill a device's store. */
function toKept({ body, panels, promptStart, ...row }: CreateJob): CreateJob {
  return withoutInlineMedia(row);
}

/** Every field is checked: a wrong one would break each screen that shows works, at every start. */
function readKept(row: unknown): CreateJob | null {
  const id = textOf(row, 'id');
  const kind = oneOf(row, 'kind', CREATION_KINDS);
  const status = textOf(row, 'status');
  if (!isRecord(row) || !id || !kind || !status) return null;
  return withoutNone({
    id,
    kind,
    status,
    progress: numberOf(row, 'progress', { min: 0, max: 1 }) ?? 0,
    preview: flagOf(row, 'preview'),
    title: textOf(row, 'title'),
    summary: textOf(row, 'summary'),
    prompt: textOf(row, 'prompt'),
    assetId: textOf(row, 'assetId'),
    appId: idOf(row, 'appId'),
    openUrl: textOf(row, 'openUrl'),
    createdAt: textOf(row, 'createdAt'),
    updatedAt: textOf(row, 'updatedAt'),
    i18n: readWordings(row.i18n),
    mediaUrl: textOf(row, 'mediaUrl'),
    audioUrl: textOf(row, 'audioUrl'),
    videoUrl: textOf(row, 'videoUrl'),
    imageUrl: textOf(row, 'imageUrl'),
    coverUrl: textOf(row, 'coverUrl'),
    mime: textOf(row, 'mime'),
    panelCount: numberOf(row, 'panelCount'),
  });
}
