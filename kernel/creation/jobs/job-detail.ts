import {
  type CreationJob,
  type CreationOutput,
  isJobInFlight,
  isJobLost,
  type JobFacts,
  type JobWordings,
} from '@/kernel/bff/creation/creation-job';
import type { CreateJobSeed } from './create-job';

/** What the sheet shows of one job. */
export interface CreateJobDetail extends JobFacts, CreationOutput {
  id: string;
  i18n?: JobWordings;
}

/** Of a job that nothing is known about yet. */
export const UNKNOWN_STATUS = 'unknown';

export function detailFromJob({ jobId, ...rest }: CreationJob): CreateJobDetail {
  return { id: jobId, ...rest };
}

/**
 * What can be shown before the server answers. Without a status a work that no server knows is finished, while a live
 * job may be in any state: nobody may publish it, or take samples for its media.
 */
export function detailFromSeed(seed: CreateJobSeed): CreateJobDetail {
  const { live, kind = 'visual', status, progress, ...rest } = seed;
  const isShowpiece = !status && !live;
  const known = status ? asShare(progress) : 0;
  return {
    ...rest,
    ...(seed.summary && { body: seed.summary }),
    kind,
    status: status || (live ? UNKNOWN_STATUS : 'completed'),
    progress: isShowpiece ? 1 : known,
    preview: isShowpiece,
  };
}

export function canCancelCreateJob(detail: CreateJobDetail | null | undefined): boolean {
  return !!detail && isJobInFlight(detail);
}

export function canRetryCreateJob(detail: CreateJobDetail | null | undefined): boolean {
  return !!detail && isJobLost(detail);
}

/** Whole percent, from 0 to 100. */
export function createJobPercent({ progress }: { progress?: number }): number {
  return Math.round(asShare(progress) * 100);
}

function asShare(progress: number | undefined): number {
  return Number.isFinite(progress) ? Math.min(Math.max(progress ?? 0, 0), 1) : 0;
}
