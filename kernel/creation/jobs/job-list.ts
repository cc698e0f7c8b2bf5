import { type CreationJob, isJobInFlight } from '@/kernel/bff/creation/creation-job';
import { fetchCreationJobs, lookForCreationJob } from '@/kernel/bff/creation/jobs-api';
import {
  deleteAgain,
  deletedWorks,
  isDeletedWork,
  restoreDeletedWorks,
} from '@/kernel/creation/works/deleted-works';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { msSince } from '@/kernel/signals/elapsed';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { joinSources } from '@/kernel/signals/joined-source';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import {
  GUEST_BUCKET,
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { type CreateJob, toCreateJob } from './create-job';
import { withoutDemoJobs } from './demo-persona';
import { keepJobs, readKeptJobs } from './kept-jobs';
import { findJob, isMissing, NO_JOBS, withList, withNews } from './known-jobs';
import { createPollClock } from './poll-steps';

export interface CreateJobs {
  /** In the server's order; what was started here comes first. Null while they are not known. */
  rows: readonly CreateJob[] | null;
  /** The server could not be read, and nothing was at hand. */
  unread: boolean;
  /** A job as it was last read, whoever has read it, also one that stands in no row. */
  find: (id: string) => CreateJob | null;
  /** It was deleted, here or on another device. What is still known of it is nothing to show. */
  isGone: (id: string) => boolean;
}

const FRESH_MS = 8000;

const known = createCell(NO_JOBS);
let readAt = 0;
/** The server's mark of the list that it sent last. */
let etag: string | null = null;
/** Goes up with each answer of the server, to tell which of two answers is newer. */
let moment = 0;
let followers = 0;
/** Jobs that somebody looks at closely. */
const watched = new Set<string>();
const setClock = createPollClock(look);

const shown = joinSources(
  known,
  deletedWorks,
  (all, deleted): CreateJobs => ({
    rows:
      all.listed?.filter((id) => !deleted.has(id)).flatMap((id) => all.jobs.get(id) ?? []) ?? null,
    unread: all.failed && all.listed === null,
    find: (id) => findJob(all, id),
    isGone: (id) => deleted.has(findJob(all, id)?.id ?? id) || isMissing(all, id),
  }),
);

/** The one home of the user's jobs. Whoever follows it has them read, again and again while one is being made. */
export const createJobs: Source<CreateJobs> = {
  get: shown.get,
  subscribe(listener) {
    const unsubscribe = shown.subscribe(listener);
    followers += 1;
    void readCreateJobs();
    wind({ afresh: true });
    return () => {
      unsubscribe();
      followers -= 1;
      wind();
    };
  },
};

/** For whoever looks at one job alone: it is read anew, and asked for until something is known of it. */
export function watchCreateJob(id: string): () => void {
  watched.add(id);
  void fetchCreateJobDetail(id);
  wind({ afresh: true });
  return () => {
    watched.delete(id);
    wind();
  };
}

/** Asks the server, unless it has just been asked. Never fails: without an answer it is what is at hand. */
export async function readCreateJobs({ force = false } = {}): Promise<CreateJobs> {
  follow();
  const bucket = await settledWorkspaceBucket();
  if (known.get().listed === null) await restoreIn(bucket);
  if (bucket !== GUEST_BUCKET && (force || msSince(readAt) >= FRESH_MS))
    await readIn(bucket, force);
  return createJobs.get();
}

/** The list as the server has it at this moment. Null without an answer: what is missing then says nothing. */
export async function readJobsNow(): Promise<readonly CreateJob[] | null> {
  const { rows } = await readCreateJobs({ force: true });
  return known.get().failed || workspaceCacheBucket() === GUEST_BUCKET ? null : rows;
}

/** Reads one job, by its id or that of the app that it has made. Null when it can't be had. */
export async function fetchCreateJobDetail(id: string): Promise<CreateJob | null> {
  const job = await lookForCreateJob(id);
  return job === 'none' ? null : job;
}

/** The same, with "none" when the server says that there is no such job. */
export function lookForCreateJob(id: string): Promise<CreateJob | 'none' | null> {
  follow();
  return readOne(id);
}

/** Takes over the server's answer to an action. It wins over answers to requests that were sent earlier. */
export function takeCreateJob(answer: CreationJob): CreateJob {
  follow();
  return take(toCreateJob(answer), moment);
}

/** Puts a job that was just accepted at the top of the list. `replaces` picks the rows that it makes unnecessary. */
export function addStartedJob(
  answer: CreationJob,
  replaces: (row: CreateJob) => boolean,
): CreateJob {
  const job = takeCreateJob(answer);
  const { jobs, listed } = known.get();
  // From here on the list is another than the server's last one. Should that come back, it is news.
  etag = null;
  if (listed) {
    const others = listed.filter((id) => id !== job.id && !replaces(jobs.get(id) ?? job));
    known.set({ ...known.get(), listed: [job.id, ...others] });
    keep();
  }
  return job;
}

const follow = createOnce(() => {
  subscribeAccountChange(() => {
    readAt = 0;
    etag = null;
    known.reset();
    lookAfresh();
  });
  shown.subscribe(() => wind());
  subscribeForegroundReturn(lookAfresh);
  subscribeOnlineReturn(lookAfresh);
});

function lookAfresh(): void {
  if (followers > 0) void readCreateJobs();
  wind({ afresh: true });
}

/** Brings back what the last run of the app left. It stands in until the server has answered once. */
const restoreIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
  const isGuest = bucket === GUEST_BUCKET;
  const [rows] = await Promise.all([isGuest ? [] : readKeptJobs(bucket), restoreDeletedWorks()]);
  const now = known.get();
  if (!rows || now.listed || !stillCurrentWorkspace(bucket)) return;
  const kept = withoutDemoJobs(rows).map((row) => [row.id, row] as const);
  known.set({ ...now, jobs: new Map([...kept, ...now.jobs]), listed: kept.map(([id]) => id) });
});

const readIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
  const asked = moment;
  const answer = await fetchCreationJobs(etag);
  if (!stillCurrentWorkspace(bucket)) return;
  if (answer.ok) readAt = Date.now();
  if (!answer.ok || answer.value === 'same') {
    if (known.get().failed === answer.ok) known.set({ ...known.get(), failed: !answer.ok });
    // What was deleted since the list came the server may not have heard of.
    if (answer.ok) deleteAgain(known.get().listed ?? []);
    return;
  }
  etag = answer.value.etag;
  const rows = withoutDemoJobs(answer.value.jobs.map(toCreateJob));
  moment += 1;
  known.set(withList(known.get(), { rows, asked, heard: moment }));
  keep();
  deleteAgain(rows.map(({ id }) => id));
});

const readOne = createKeyedSingleFlight(async (id: string): Promise<CreateJob | 'none' | null> => {
  const bucket = await settledWorkspaceBucket();
  const asked = moment;
  const answer = await lookForCreationJob(id);
  if (!answer || !stillCurrentWorkspace(bucket)) return null;
  if (answer !== 'none') return take(toCreateJob(answer), asked, id);
  known.set({ ...known.get(), names: new Map(known.get().names).set(id, '') });
  return answer;
});

function take(job: CreateJob, asked: number, name = job.id): CreateJob {
  const before = findJob(known.get(), job.id);
  moment += 1;
  const next = withNews(known.get(), { rows: [job], asked, heard: moment });
  known.set({ ...next, names: new Map(next.names).set(name, job.id) });
  const now = findJob(next, job.id) ?? job;
  if (now.status !== before?.status) keep();
  return now;
}

function keep(): void {
  const { rows } = shown.get();
  if (rows) void keepJobs(workspaceCacheBucket(), rows);
}

function wind(options?: { afresh: boolean }): void {
  setClock(followers > 0 ? awaited() : [], options);
}

/** The ids to ask the server about: running jobs, and open jobs that nothing is known of yet. */
function awaited(): string[] {
  const running = [...known.get().jobs.values()].filter(isJobInFlight).map(({ id }) => id);
  const unknown = [...watched].filter(
    (id) => !findJob(known.get(), id) && !isMissing(known.get(), id),
  );
  return [...running.filter((id) => !isDeletedWork(id)), ...unknown];
}

/** Asks about them. Several jobs of the list take one request for the whole list. */
function look(): void {
  const ids = awaited();
  const rows = ids.filter((id) => known.get().listed?.includes(id));
  const alone = rows.length > 1 ? ids.filter((id) => !rows.includes(id)) : ids;
  if (alone.length < ids.length) void readCreateJobs({ force: true });
  for (const id of alone) void fetchCreateJobDetail(id);
}
