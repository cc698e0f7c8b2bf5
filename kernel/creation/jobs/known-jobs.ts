import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';

/** All that is known of the user's jobs. */
interface KnownJobs {
  jobs: ReadonlyMap<string, CreateJob>;
  /** The ids of the account's list, in its order. Null while it is not known. */
  listed: readonly string[] | null;
  /**
   * Other ids that jobs were asked for by, such as an app's id, with the job's own id. Empty when there is no such job.
   */
  names: ReadonlyMap<string, string>;
  /** When each job was last updated. Answers to earlier requests are older, and don't overwrite it. */
  writtenAt: ReadonlyMap<string, number>;
  /** The list could not be read the last time. */
  failed: boolean;
}

/** An answer of the server. `asked` and `heard` are counters, not times: a device's clock can't be relied on. */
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

/** Whether the server says that there is no such job. A running job is not missing: the server may not know it yet. */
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

/** Takes over a whole list. A running job that is not in it was either started after the request, or is gone. */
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
