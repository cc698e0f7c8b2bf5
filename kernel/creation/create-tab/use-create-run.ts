import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { followMadeOrders } from '@/kernel/creation/jobs/settle-works';
import { cancelCreateJob, type OrderedWork } from '@/kernel/creation/jobs/start-job';
import type { CreateOptions, WorkOrder } from '@/kernel/creation/jobs/work-orders';
import { hasPublishIntent, settledAutoPublish } from '@/kernel/creation/publish/publish-intents';
import { type CreateSubtask, splitIntoSubtasks } from '@/kernel/creation/split/split-prompt';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { cancelResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { askSignedIn } from '@/kernel/sign-in/ask-signed-in';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { acceptWork } from './accept-work';
import { mayRun } from './run-checks';
import { submitCreateRun } from './submit-run';

/** The text in the composer, as far as a run takes it away and brings it back. */
interface PromptHolder {
  take: (text: string) => number | undefined;
  giveBack: (text: string, taken?: number) => void;
  retire: (text: string) => void;
  leaveOut: (words: string) => void;
}

/** What has come of the composer's text. */
export interface StartedWorks {
  /** At least one. */
  jobs: readonly CreateJob[];
  /** The prompt of the first. */
  wish: string;
  /** Those that will be published once they are finished. */
  promised: readonly string[];
}

interface CreateRunOptions {
  category: CreateCategory;
  prompt: PromptHolder;
  onStarted: (works: StartedWorks) => void;
}

/** What was on the screen at the press. It stays the same if a sign-in comes in between. */
interface Order {
  category: CreateCategory;
  params: CreateOptions;
  /** Whether the works are to be published. */
  publish: Promise<boolean>;
  /** What is still to be made. A work that was taken on is never ordered again. */
  text: string;
  parts: readonly CreateSubtask[];
  started: StartedWorks;
  /** A sign-in that comes later doesn't take it up again. */
  isStopped?: boolean;
}

interface Run {
  /** As it stood in the composer. */
  text: string;
  order: Order;
  /** Taken on since the press that can still stop them. */
  jobs: readonly OrderedWork[];
  /** The text's number in the composer. */
  taken: number | undefined;
  /** Whose text it is. */
  bucket: WorkspaceBucket;
  controller: AbortController;
}

const INTENT = 'create.composer.generate';

/**
 * Makes jobs of the text in the composer, one run at a time. It belongs to the screen and not to the composer: who
 * looks at the history meanwhile finds the text there again when nothing has come of it.
 */
export function useCreateRun({ category, prompt, onStarted }: CreateRunOptions) {
  const [isRunning, setRunning] = useState(false);
  const current = useRef<Run | null>(null);
  const { loginRequired } = useTexts(CREATION_TEXTS).create;
  useEffect(() => () => cancelResumeAfterSignIn(INTENT), []);
  const onMade = useEffectEvent((order: WorkOrder) => {
    if (order.publish === undefined) return;
    const words = order.words;
    prompt.leaveOut(words);
    if (current.current) leaveOutPart(current.current.order, words);
  });
  useEffect(() => {
    followMadeOrders();
    return madeOrders.subscribe(({ order }) => onMade(order));
  }, []);

  async function start(order: Order): Promise<void> {
    const { text, params, parts } = order;
    if (order.isStopped) return;
    // The sign-in had expired only after all of it was taken on.
    if (parts.length === 0) return onStarted(order.started);
    if (current.current || !mayRun(text, order.category, parts.length)) return;
    const bucket = workspaceCacheBucket();
    const controller = new AbortController();
    const { signal } = controller;
    const run: Run = { text, order, jobs: [], taken: prompt.take(text), bucket, controller };
    current.current = run;
    setRunning(true);

    if (parts.length > 1) {
      showToast(interpolate(textsNow(CREATION_TEXTS).submit.split, { count: parts.length }));
    }
    const publish = await order.publish;
    await Promise.all(
      parts.map(async (part) => {
        const job = await submitCreateRun(part.kind, part.prompt, { ...params, publish, signal });
        if (!job) return;
        run.jobs = [...run.jobs, job];
        // What an earlier press had ordered is wanted as this one says.
        const work = { jobId: job.id, words: part.prompt, publish, bucket };
        if (job.isEarlier) await acceptWork(work);
        noteStarted(order, part, job, hasPublishIntent(job.id));
      }),
    );
    if (signal.aborted) return;
    current.current = null;
    setRunning(false);
    // Another account is signed in now. The text stays on the device for the user who wrote it.
    if (!stillCurrentWorkspace(bucket)) return;

    const isStarted = order.started.jobs.length > 0;
    if (isStarted) prompt.retire(text);
    if (order.text) prompt.giveBack(order.text, order.text === text ? run.taken : undefined);
    if (isStarted) onStarted(order.started);
  }

  return {
    isRunning,
    /** Asks to sign in first, and then goes on by itself. */
    request(text: string, params: CreateOptions) {
      const wish = text.trim();
      if (!wish) return;
      const order: Order = {
        category,
        params,
        publish: settledAutoPublish(),
        text: wish,
        parts: splitIntoSubtasks(wish, category),
        started: { jobs: [], wish: '', promised: [] },
      };
      runSignedIn(loginRequired, () => start(order));
    },
    stop() {
      const run = current.current;
      if (!run) return;
      run.order.isStopped = true;
      run.controller.abort();
      current.current = null;
      setRunning(false);
      // Those that are still being asked for are cancelled by whoever asks.
      for (const work of run.jobs) void cancelCreateJob(work, run.bucket);
      if (stillCurrentWorkspace(run.bucket)) prompt.giveBack(run.text, run.taken);
    },
  };
}

function noteStarted(order: Order, part: CreateSubtask, job: CreateJob, isPromised: boolean): void {
  const { jobs, wish, promised } = order.started;
  order.started = {
    jobs: [...jobs, job],
    wish: wish || part.prompt,
    promised: isPromised ? [...promised, job.id] : promised,
  };
  leaveOutPart(order, part.prompt);
}

/** What is there is not asked for again. */
function leaveOutPart(order: Order, words: string): void {
  const parts = order.parts.filter((part) => part.prompt !== words);
  if (parts.length === order.parts.length) return;
  order.parts = parts;
  order.text = parts.map(({ prompt }) => prompt).join('\n');
}

function runSignedIn(message: string, run: () => Promise<void>): void {
  const onResume = () => runSignedIn(message, run);
  void askSignedIn({ intentKey: INTENT, message, onResume }, run);
}

export type CreateRun = ReturnType<typeof useCreateRun>;
