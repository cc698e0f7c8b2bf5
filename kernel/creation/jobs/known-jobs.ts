import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';

/** All that is known of the user's jobs. */
interface KnownJobs {
  jobs: ReadonlyMap<string, CreateJob>;
  /** The ids of the account's list, in its order. Null while it is not known. */
  listed: readonly string[] | null;
  /** Other ids by which jobs were asked for, each with the job's own; an empty one when there is no such job. */
  names: ReadonlyMap<string, string>;
  /** When each was written: what was asked for before that is older news. */
  writtenAt: ReadonlyMap<string, number>;
  /** The list could not be read the last time. */
  failed: boolean;
}

/** What the server has said, and when it was asked and heard. The moments are counted, not measured. */
interface News {
  rows: readonly CreateJob[];
  asked: number;
  heard: number;
}

export const NO_JOBS: KnownJobs = {
  jobs: new Map(),
  listed: null,
  names: new Map(),
  writtenAt: new Map(),
  failed: false,
};

export function findJob({ jobs, names }: KnownJobs, id: string): CreateJob | null {
  return jobs.get(names.get(id) || id) ?? null;
}

/** The server has said so, and its list doesn't name it either. It may not have heard yet of one that was just started. */
export function isMissing(known: KnownJobs, id: string): boolean {
  const job = findJob(known, id);
  const isGrowing = job !== null && isJobInFlight(job);
  return known.names.get(id) === '' && !known.listed?.includes(id) && !isGrowing;
}

export function withNews(known: KnownJobs, { rows, asked, heard }: News): KnownJobs {
  const jobs = new Map(known.jobs);
  const writtenAt = new Map(known.writtenAt);
  for (const row of rows) {
    const before = jobs.get(row.id);
    const isOvertaken = (writtenAt.get(row.id) ?? 0) > asked;
    // A list may say less of a work than the work's own answer, and either may come first.
    if (before?.status === row.status) {
      jobs.set(row.id, isOvertaken ? { ...row, ...before } : { ...before, ...row });
    } else if (!isOvertaken) {
      jobs.set(row.id, row);
    }
    if (!isOvertaken) writtenAt.set(row.id, heard);
  }
  return { ...known, jobs, writtenAt };
}

/** The same for the whole list. What is at work and not in it was started since it was asked for, or is gone. */
export function withList(known: KnownJobs, news: News): KnownJobs {
  const next = withNews(known, news);
  const ids = news.rows.map(({ id }) => id);
  const unheard = [...next.jobs.values()].filter(
    (job) => isJobInFlight(job) && !ids.includes(job.id),
  );
  const started = unheard.filter(({ id }) => (known.writtenAt.get(id) ?? 0) > news.asked);
  const jobs = new Map(next.jobs);
  for (const job of unheard) {
    if (!started.includes(job) && known.listed?.includes(job.id)) jobs.delete(job.id);
  }
  const listed = [...started.reverse().map(({ id }) => id), ...ids];
  return { ...next, jobs, listed, failed: false };
}
