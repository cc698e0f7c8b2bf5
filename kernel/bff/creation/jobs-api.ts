import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { addressOf, idOf, listOf, oneOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';

/** A work that the platform makes, or has made. */
export interface CreationJob {
  jobId: string;
  kind: string;
  status: (typeof STATUSES)[number];
  title?: string;
  summary?: string;
  /** What was asked for. */
  prompt?: string;
  /** What was made, once it is complete. */
  mediaUrl?: string;
  /** The micro-app that was made. */
  appId?: string;
  openUrl?: string;
}

export const CREATION_JOBS_PATH = '/v1/creation/jobs';

const STATUSES = ['queued', 'running', 'completed', 'failed', 'cancelled'] as const;
const MOST_JOBS = 50;
const LIST_TIMEOUT_MS = 6000;

/** Takes the id of a job or of the app made by it. Null for a guest, and for whatever can't be read. */
export async function fetchCreationJob(id: string): Promise<CreationJob | null> {
  const jobId = asId(id) ?? asId(withoutPrefix(id));
  if (!jobId) return null;
  const path = `${CREATION_JOBS_PATH}/${encodeURIComponent(jobId)}`;
  const job = await askAsUser(path, (body) => readJob(parseMobileEnvelope(body))).then(
    valueOr(null),
  );
  return job && belongsTo(job, id) ? job : null;
}

/** Those of the signed-in user, in the server's order; null when they can't be read. */
export function fetchCreationJobs(): Promise<CreationJob[] | null> {
  return askAsUser({ path: CREATION_JOBS_PATH, timeoutMs: LIST_TIMEOUT_MS }, (body) =>
    listOf(parseMobileEnvelope(body), 'items', readJob, { max: MOST_JOBS, unique: 'jobId' }),
  ).then(valueOr(null));
}

function readJob(record: unknown): CreationJob | null {
  const artifact = recordOf(record, 'artifact');
  const jobId = idOf(record, 'job_id');
  const kind = textOf(record, 'kind', { max: 16 });
  const status = oneOf(record, 'status', STATUSES);
  if (!jobId || !kind || !status) return null;
  const openUrl = addressOf(artifact, 'open_url') ?? addressOf(record, 'open_url');
  const media = addressOf(artifact, 'media_url');
  const made = media?.startsWith('https://') ? media : openUrl;
  return withoutNone({
    jobId,
    kind,
    status,
    title: textOf(artifact, 'title', { max: 240 }),
    summary: textOf(artifact, 'summary', { max: 800 }),
    prompt: textOf(record, 'prompt', { max: 800 }),
    mediaUrl: status === 'completed' ? made : null,
    appId: idOf(artifact, 'app_id') ?? idOf(record, 'app_id'),
    openUrl,
  });
}

/** The server may know a job by a shorter name than the app that was made by it. */
function belongsTo({ jobId, appId }: CreationJob, asked: string): boolean {
  return asked.includes(jobId) || jobId.includes(asked) || (!!appId && asked.includes(appId));
}

function withoutPrefix(id: string): string {
  return id.replace(/^job_/, '').replace(/^daraz_/, '');
}
