import { refineRequirement } from '@/kernel/assistant/prompts/refine/refine-requirement';
import { type CreationKind, InsufficientCreditsError } from '@/kernel/bff/creation/creation-job';
import { cancelCreationJob, startCreation } from '@/kernel/bff/creation/jobs-api';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { asText } from '@/kernel/net/values';
import { settledWorkspaceBucket, stillCurrentWorkspace } from '@/kernel/workspace/bucket';
import { type CreateJob, START_KINDS, toCreateJob } from './create-job';
import { addStartedJob, getCachedCreateJobs, readCreateJobs } from './job-list';
import { type CreateDemand, type CreateOptions, findSameDemand } from './same-demand';

export interface StartOptions extends CreateOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
}

const LONGEST_DEMAND = 8000;

/** What the jobs of this run were started with: the server doesn't tell. */
const startedWith = new Map<string, CreateOptions>();

/**
 * Has the platform make something. Null when it was not started, or nobody waits for it any more. Throws
 * `InsufficientCreditsError` alone.
 */
export async function startCreateJob(
  kind: CreationKind,
  demand: string,
  { locale, signal, ...options }: StartOptions = {},
): Promise<CreateJob | null> {
  const bucket = await settledWorkspaceBucket();
  const isWanted = () => !signal?.aborted && stillCurrentWorkspace(bucket);
  const wish = asText(demand, { max: LONGEST_DEMAND });
  if (!START_KINDS.includes(kind) || !wish || !isWanted()) return null;

  const refined = await refineRequirement(wish, { scene: 'create', kind, locale }, signal);
  const prompt = asText(refined.text, { max: LONGEST_DEMAND });
  if (!prompt || !isWanted()) return null;
  const wordings = [wish, prompt];
  const running = await findRunning({ kind, wordings, ...options });
  if (!isWanted()) return null;
  if (running) return running;

  const started = await startCreation({ kind, prompt, ...options }, { signal }).catch(
    (error: unknown) => {
      if (error instanceof InsufficientCreditsError && isWanted()) throw error;
      return null;
    },
  );
  // Another account could not cancel it. Its owner finds it in the list.
  if (!started || !stillCurrentWorkspace(bucket)) return null;
  if (signal?.aborted) {
    await cancelCreateJob(started.jobId);
    return null;
  }
  const job = toCreateJob(started);
  startedWith.set(job.id, options);
  addStartedJob(
    job,
    (row) => row.status === 'failed' && row.kind === kind && wordings.includes(row.prompt ?? ''),
  );
  return job;
}

/** For a job that was started for somebody who has turned away since. */
export async function cancelCreateJob(id: string): Promise<void> {
  await cancelCreationJob(id);
}

/** What the device knows may be old: the job may have ended since, and then it answers no new wish. */
async function findRunning(demand: CreateDemand): Promise<CreateJob | undefined> {
  const find = (rows: readonly CreateJob[]) =>
    findSameDemand(rows, demand, (id) => startedWith.get(id));
  return find(getCachedCreateJobs()?.rows ?? []) && find((await readCreateJobs()).rows);
}
