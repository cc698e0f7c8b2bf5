import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { cancelCreationJob } from '@/kernel/bff/creation/jobs-api';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { msSince } from '@/kernel/signals/elapsed';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce } from '@/kernel/signals/single-flight';
import { lastSentAt } from '@/kernel/wallet/sent-book';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import type { CreateJob } from './create-job';
import { readCreateJobs, takeCreateJob } from './job-list';
import { writeCreateNote } from './job-note';
import { noteJobPrice } from './job-price';
import { lateWorks } from './late-works';
import { findLostJobs, isOpen, type SentWork, sentWorks, wordsOf } from './sent-wishes';

/** By then the list has it, or nothing has come of the wish. */
const LATEST_MS = 120_000;
const LOOK_AGAIN_MS = 4000;

/**
 * The latest request for each key: its answer may still come. The user may stop, and ask for the same again before the
 * first answer has come.
 */
export const underWay = new Map<string, symbol>();

/**
 * Keys of the wishes to which this tab got no answer. The user was told to press again, and that gives the job that has
 * been found since, here or by another tab, never a second one.
 */
export const unheard = new Set<string>();

/** The job of a wish whose answer has just got lost, if the list has it already. */
export async function lookForLostJob(sent: SentWork): Promise<CreateJob | null> {
  const { rows } = await readCreateJobs({ force: true });
  return findLostJobs(rows ?? [], await sentWorks.rows()).get(sent.key) ?? null;
}

/**
 * Finds out what has come of the wishes without an answer, also of those that an earlier run of the app has sent: the
 * list of jobs tells. What was stopped meanwhile is cancelled, all else counts as accepted.
 */
export const followLostAnswers = createOnce(() => {
  const look = () => void awaitLostAnswers();
  subscribeAccountChange(look);
  subscribeForegroundReturn(look);
  subscribeOnlineReturn(look);
  look();
});

let timer: ReturnType<typeof setTimeout> | undefined;

export async function awaitLostAnswers(): Promise<void> {
  clearTimeout(timer);
  const bucket = await settledWorkspaceBucket();
  if (!(await sentWorks.rows()).some(isLost)) return;
  const { rows } = await readCreateJobs({ force: true });
  const sent = await sentWorks.rows();
  if (!stillCurrentWorkspace(bucket)) return;
  const found = findLostJobs(rows ?? [], sent);
  for (const one of sent) {
    // Asked anew for each: the user may just have ordered it again.
    if (!isLost(one)) continue;
    const job = found.get(one.key);
    const isRecent = msSince(lastSentAt(one)) < LATEST_MS;
    // Later, the same words may come from another device, where nobody has stopped them.
    if (one.isStopped && !isRecent) await sentWorks.forget(one.key, bucket);
    else if (job) await settle(one, job, bucket);
    else if (isRecent) lookAgain();
  }
}

function lookAgain(): void {
  clearTimeout(timer);
  timer = setTimeout(() => void awaitLostAnswers(), LOOK_AGAIN_MS);
}

/** Cancels the job of a wish that was stopped. If the server can't be told, that is tried again. */
export async function callOff(sent: SentWork, jobId: string, bucket: WorkspaceBucket) {
  // At once: whoever asks for the same now wants another job.
  await sentWorks.forget(sent.key, bucket);
  const job = await cancelCreationJob(jobId);
  if (job && stillCurrentWorkspace(bucket)) takeCreateJob(job);
  if (job || (await sentWorks.rows()).some(({ wish }) => wish === sent.wish)) return;
  await sentWorks.note({ ...sent, isStopped: true }, bucket);
  lookAgain();
}

async function settle(sent: SentWork, job: CreateJob, bucket: WorkspaceBucket): Promise<void> {
  if (sent.isStopped) return callOff(sent, job.id, bucket);
  // Another tab sees it too. Only one of them acts on it.
  if (!(await sentWorks.amend(sent.key, { came: job.id }, bucket)) || isJobLost(job)) return;
  const words = wordsOf(sent);
  if (sent.note) void writeCreateNote(words, job, sent.note);
  void noteJobPrice(job.kind, words);
  lateWorks.emit({ job, words, publish: sent.publish === true });
}

function isLost(sent: SentWork): boolean {
  return isOpen(sent) && sent.before !== undefined && !underWay.has(sent.key);
}
