import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import type { CreateJobDetail, CreateJobSeed } from './create-job';

/** Of a job that nothing is known about yet. */
export const UNKNOWN_STATUS = 'unknown';

/**
 * The job as far as its seed tells, until the server answers. Without a status, a job that no server knows counts as
 * finished. A live job may be in any state, so it can't be published yet and gets no sample media.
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
