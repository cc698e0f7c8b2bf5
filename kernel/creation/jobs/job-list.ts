import { deleteCreationJob, readCreationJobs } from '@/kernel/bff/creation/jobs-api';
import {
  deletedWorks,
  isDeletedWork,
  restoreDeletedWorks,
} from '@/kernel/creation/works/deleted-works';
import type { Result } from '@/kernel/net/result';
import { createAccountValue } from '@/kernel/session/account-value';
import { isSessionSettled } from '@/kernel/session/session-settle';
import { createCell, type Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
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

type Rows = readonly CreateJob[];

export interface CreateJobsRead {
  /** In the server's order; what was started here comes first. */
  rows: Rows;
  /** The server could not be read, and nothing was at hand. */
  unread: boolean;
}

const FRESH_MS = 8000;

const NONE: CreateJobsRead = { rows: [], unread: false };
const UNREAD: CreateJobsRead = { rows: [], unread: true };

const jobs = createAccountValue<Rows>({ read: readRows, guest: [] });
/** What the device had kept. It stands in until the server has answered once. */
const lastRun = createCell<{ bucket: WorkspaceBucket; rows: Rows | null } | null>(null);
let readAt = 0;
/** Deletions that the server had not heard of, or has refused. */
const deletedAgain = new Set<string>();

const known = joinSources(jobs, lastRun, ({ value }, last) => value ?? last?.rows ?? null);
const shown = joinSources(known, deletedWorks, (rows, deleted): CreateJobsRead | null =>
  rows ? { rows: rows.filter(({ id }) => !deleted.has(id)), unread: false } : null,
);

/** The jobs of the account, as far as they are at hand; null while nothing is. Who follows them has them read. */
export const createJobs: Source<CreateJobsRead | null> = {
  get() {
    const bucket = workspaceCacheBucket();
    // At the start of the app it is not known yet who the user is.
    if (bucket === GUEST_BUCKET) return isSessionSettled() ? NONE : null;
    const isOthers = jobs.get().value === null && lastRun.get()?.bucket !== bucket;
    return isOthers ? null : shown.get();
  },
  subscribe(listener) {
    void restoreCreateJobs();
    return shown.subscribe(() => listener(createJobs.get()));
  },
};

/** The same at once, without a request. */
export function getCachedCreateJobs(): CreateJobsRead | null {
  void restoreCreateJobs();
  return createJobs.get();
}

const restoreIn = createKeyedSingleFlight(async (bucket: WorkspaceBucket) => {
  const [rows] = await Promise.all([readKeptJobs(bucket), restoreDeletedWorks()]);
  if (stillCurrentWorkspace(bucket)) lastRun.set({ bucket, rows: rows && withoutDemoJobs(rows) });
});

/** Brings back what the last run of the app left, for a screen's first frame. */
export async function restoreCreateJobs(): Promise<CreateJobsRead | null> {
  const bucket = await settledWorkspaceBucket();
  if (bucket !== GUEST_BUCKET && createJobs.get() === null) await restoreIn(bucket);
  return createJobs.get();
}

const readIn = createKeyedSingleFlight((_bucket: WorkspaceBucket) => jobs.load(true));

/** Asks the server, unless it has just been asked. Never fails: without an answer it is what is at hand. */
export async function readCreateJobs({ force = false } = {}): Promise<CreateJobsRead> {
  const bucket = await settledWorkspaceBucket();
  if (bucket === GUEST_BUCKET) return NONE;
  await restoreCreateJobs();
  const isFresh = jobs.get().value !== null && Date.now() - readAt < FRESH_MS;
  if (force || !isFresh) await readIn(bucket, force);
  // The jobs of whoever has signed in meanwhile are none of the caller's.
  return (stillCurrentWorkspace(bucket) && createJobs.get()) || UNREAD;
}

/** Shows a job that was just accepted, in place of rows that it makes up for. */
export function addStartedJob(job: CreateJob, replaces: (row: CreateJob) => boolean): void {
  const add = (rows: Rows) => [job, ...rows.filter((row) => row.id !== job.id && !replaces(row))];
  const last = lastRun.get();
  if (last?.rows) lastRun.set({ ...last, rows: add(last.rows) });
  // A read that is under way may not know of the job.
  jobs.change(add);
  const bucket = workspaceCacheBucket();
  const rows = createJobs.get() && known.get();
  // Without a list there is none that could be kept, or count as fresh.
  if (!rows || bucket === GUEST_BUCKET) return;
  if (jobs.get().value) readAt = Date.now();
  void keepJobs(bucket, rows);
}

async function readRows(): Promise<Result<Rows>> {
  const bucket = workspaceCacheBucket();
  await restoreDeletedWorks();
  const list = await readCreationJobs();
  if (!list.ok) return list;
  const rows = withoutDemoJobs(list.value.map(toCreateJob));
  if (stillCurrentWorkspace(bucket)) {
    readAt = Date.now();
    void keepJobs(bucket, rows);
    for (const { id } of rows) if (isDeletedWork(id)) deleteAgain(id);
  }
  return { ok: true, value: rows };
}

/** The server still names a job that the user has deleted. Once a run is enough for one that it won't give up. */
function deleteAgain(id: string): void {
  if (deletedAgain.has(id)) return;
  deletedAgain.add(id);
  void deleteCreationJob(id);
}
