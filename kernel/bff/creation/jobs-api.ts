import { ask } from '@/kernel/net/ask';
import { unwrapData } from '@/kernel/net/envelope';
import { isTurnedDown } from '@/kernel/net/paid';
import { type Result, valueOr } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import type { CreationJob, CreationJobSubmit } from './creation-job';
import { isRefusal, parseJob, parseJobList, unwrapCreation } from './parse-job';
import { toSubmitBody } from './submit-body';

interface JobsAnswer {
  /** In the server's order. */
  jobs: CreationJob[];
  /** The server's mark of this very list. */
  etag: string | null;
}

export const CREATION_JOBS_PATH = '/v1/creation/jobs';

const LIST_TIMEOUT_MS = 6000;

/** "none": the account has no such job. "refused": the server has looked at it, and said no. Null without an answer. */
type JobAnswer = CreationJob | 'none' | 'refused' | null;

/** The jobs of the signed-in user. "same" means that nothing has changed since the list with this `etag`. */
export function fetchCreationJobs(etag?: string | null): Promise<Result<JobsAnswer | 'same'>> {
  const headers = { 'If-None-Match': etag ?? undefined };
  return ask<JobsAnswer | 'same'>(
    { path: CREATION_JOBS_PATH, timeoutMs: LIST_TIMEOUT_MS, headers },
    (body, answer) => {
      if (answer.status === 304) return etag ? 'same' : null;
      const jobs = parseJobList(body, true);
      return jobs && { jobs, etag: answer.headers.get('etag') };
    },
  );
}

/** Takes the id of a job or of the app made by it. Null for whatever can't be read. */
export async function fetchCreationJob(id: string): Promise<CreationJob | null> {
  const job = await lookForCreationJob(id);
  return job === 'none' ? null : job;
}

/**
 * Like `fetchCreationJob`, but gives "none" if the account has no such job, for example because it was deleted on
 * another device.
 */
export async function lookForCreationJob(id: string): Promise<CreationJob | 'none' | null> {
  const jobId = asId(id) ?? asId(withoutPrefix(id));
  const answer = jobId ? await askForJob(jobPath(jobId), id) : null;
  return answer === 'refused' ? null : answer;
}

/** The job as it is afterwards: its status tells whether it was still to be had. */
export async function cancelCreationJob(id: string): Promise<CreationJob | null> {
  return jobOrNull(await askToCancelJob(id));
}

/** The same, for whoever needs to know that the server has heard of it: null without an answer. */
export function askToCancelJob(id: string): Promise<JobAnswer> {
  return change(id, 'cancel');
}

export async function retryCreationJob(id: string): Promise<CreationJob | null> {
  return jobOrNull(await change(id, 'retry'));
}

/** Whether the server took it. */
export async function deleteCreationJob(id: string): Promise<boolean> {
  const jobId = asId(id);
  if (!jobId) return false;
  const call = { path: jobPath(jobId), method: 'delete' } as const;
  return ask(call, (body) => !isRefusal(body) || null).then(valueOr(false));
}

/** Costs credits: `paidOf` tells what the answer means for them. A wish that can't be sent whole is refused here. */
export async function startCreation(submit: CreationJobSubmit): Promise<Result<CreationJob>> {
  const body = toSubmitBody(submit);
  if (!body) return { ok: false, failure: { reason: 'refused', status: 0, error: 'http' } };
  const signedIn = await isSignedInSettled();
  // Can't be cancelled: if the server has accepted the order, its answer is needed to be able to cancel the job later.
  return ask({ path: `/v1/creation/${submit.kind}/jobs`, body }, (answer) => {
    const job = parseJob(unwrapCreation(answer), signedIn);
    return job?.kind === submit.kind ? job : null;
  });
}

async function change(id: string, action: 'cancel' | 'retry'): Promise<JobAnswer> {
  const jobId = asId(id);
  return jobId ? askForJob(`${jobPath(jobId)}/${action}`, jobId, 'post') : null;
}

async function askForJob(
  path: string,
  asked: string,
  method: 'get' | 'post' = 'get',
): Promise<JobAnswer> {
  const signedIn = await isSignedInSettled();
  const job = await ask<CreationJob | 'none'>({ path, method }, (body) =>
    unwrapData(body).state === 'empty' ? 'none' : parseJob(unwrapCreation(body), signedIn),
  );
  const isNone = job.ok ? job.value === 'none' : job.failure.status === 404;
  // Guests never have jobs, so for them this says nothing. They have to sign in.
  if (isNone) return signedIn ? 'none' : null;
  if (!job.ok) return isTurnedDown(job) ? 'refused' : null;
  return job.value !== 'none' && belongsTo(job.value, asked) ? job.value : null;
}

function jobOrNull(answer: JobAnswer): CreationJob | null {
  return typeof answer === 'string' ? null : answer;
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
