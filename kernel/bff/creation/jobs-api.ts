import { ask } from '@/kernel/net/ask';
import { type Failure, type Result, valueOr } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { type CreationJob, type CreationJobSubmit, InsufficientCreditsError } from './creation-job';
import { isRefusal, parseJob, parseJobList, unwrapCreation } from './parse-job';
import { toSubmitBody } from './submit-body';

interface HeldList {
  owner: string;
  jobs: CreationJob[];
  /** The server's mark of this very list: while it holds, the server sends none. */
  etag: string | null;
}

export const CREATION_JOBS_PATH = '/v1/creation/jobs';

const LIST_TIMEOUT_MS = 6000;
const GONE: Failure = { reason: 'signed-out', status: 0, error: 'http' };

let held: HeldList | null = null;

/** Those of the signed-in user, in the server's order. A guest has none, and nothing is asked. */
export async function readCreationJobs(): Promise<Result<CreationJob[]>> {
  const owner = (await isSignedInSettled()) ? sessionUserId() : null;
  if (!owner) return { ok: true, value: [] };
  const known = held?.owner === owner ? held : null;
  const headers = { 'If-None-Match': known?.etag ?? undefined };
  const list = await ask(
    { path: CREATION_JOBS_PATH, timeoutMs: LIST_TIMEOUT_MS, headers },
    (body, answer): HeldList | null => {
      if (answer.status === 304) return known;
      const jobs = parseJobList(body, true);
      return jobs && { owner, jobs, etag: answer.headers.get('etag') };
    },
  );
  if (!list.ok) return list;
  // What comes after a change of the account is nobody's.
  if (sessionUserId() !== owner) return { ok: false, failure: GONE };
  held = list.value;
  return { ok: true, value: list.value.jobs };
}

/** The same, or the list that was there before when they can't be read; null without one. */
export async function fetchCreationJobs(): Promise<CreationJob[] | null> {
  const list = await readCreationJobs();
  if (list.ok) return list.value;
  return held && held.owner === sessionUserId() ? held.jobs : null;
}

/** Takes the id of a job or of the app made by it. Null for whatever can't be read. */
export function fetchCreationJob(id: string): Promise<CreationJob | null> {
  const jobId = asId(id) ?? asId(withoutPrefix(id));
  return jobId ? askForJob(jobPath(jobId), id) : Promise.resolve(null);
}

/** The job as it is afterwards: its status tells whether it was still to be had. */
export function cancelCreationJob(id: string): Promise<CreationJob | null> {
  return change(id, 'cancel');
}

export function retryCreationJob(id: string): Promise<CreationJob | null> {
  return change(id, 'retry');
}

/** Whether the server took it. */
export async function deleteCreationJob(id: string): Promise<boolean> {
  const jobId = asId(id);
  if (!jobId) return false;
  const call = { path: jobPath(jobId), method: 'delete' } as const;
  const isDeleted = await ask(call, (body) => !isRefusal(body) || null).then(valueOr(false));
  if (isDeleted) held = null;
  return isDeleted;
}

/** Null when it was not started. Throws `InsufficientCreditsError` alone. */
export async function startCreation(
  submit: CreationJobSubmit,
  { signal }: { signal?: AbortSignal } = {},
): Promise<CreationJob | null> {
  const body = toSubmitBody(submit);
  if (!body || signal?.aborted) return null;
  const signedIn = await isSignedInSettled();
  // Not by the signal: once the server has the wish, its answer must be heard, or nobody could cancel the job.
  const started = await ask({ path: `/v1/creation/${submit.kind}/jobs`, body }, (answer) => {
    const job = parseJob(unwrapCreation(answer), signedIn);
    return job?.kind === submit.kind ? job : null;
  });
  if (!started.ok && started.failure.status === 402) throw new InsufficientCreditsError();
  if (started.ok) held = null;
  return valueOr(null)(started);
}

async function change(id: string, action: 'cancel' | 'retry'): Promise<CreationJob | null> {
  const jobId = asId(id);
  const job = jobId ? await askForJob(`${jobPath(jobId)}/${action}`, jobId, 'post') : null;
  if (job) held = null;
  return job;
}

async function askForJob(
  path: string,
  asked: string,
  method: 'get' | 'post' = 'get',
): Promise<CreationJob | null> {
  const signedIn = await isSignedInSettled();
  const job: Result<CreationJob> = await ask({ path, method }, (body) =>
    parseJob(unwrapCreation(body), signedIn),
  );
  return job.ok && belongsTo(job.value, asked) ? job.value : null;
}

function jobPath(jobId: string): string {
  return `${CREATION_JOBS_PATH}/${encodeURIComponent(jobId)}`;
}

/** The server may know a job by a shorter name than the app that was made by it. */
function belongsTo({ jobId, appId }: CreationJob, asked: string): boolean {
  return asked.includes(jobId) || jobId.includes(asked) || (!!appId && asked.includes(appId));
}

function withoutPrefix(id: string): string {
  return id.replace(/^job_/, '').replace(/^daraz_/, '');
}
