import { useEffect, useEffectEvent, useState } from 'react';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { tellUnheard } from '@/kernel/creation/jobs/order-words';
import { stopOrder } from '@/kernel/creation/jobs/settle-works';
import { askCreateJob } from '@/kernel/creation/jobs/start-job';
import type { CreateOptions, WorkOrder } from '@/kernel/creation/jobs/work-orders';
import { settledAutoPublish } from '@/kernel/creation/publish/publish-intents';
import { type CreateSubtask, splitIntoSubtasks } from '@/kernel/creation/split/split-prompt';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { paidOf } from '@/kernel/net/paid';
import type { Result } from '@/kernel/net/result';
import { cancelResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { askSignedIn } from '@/kernel/sign-in/ask-signed-in';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { withoutWork } from './kept-prompt';
import { receiveLateWorks } from './receive-late-works';
import { mayRun } from './run-checks';
import type { CreatePrompt } from './use-prompt-lane';

/** What was taken on, at least one work. */
export interface StartedWorks {
  jobs: CreateJob[];
  /** The user's words for the first. */
  wish: string;
}

interface CreateRunOptions {
  category: CreateCategory;
  prompt: CreatePrompt;
  onStarted: (works: StartedWorks) => void;
}

/** A press, and what was on the screen then: a sign-in may come in between. */
interface Press {
  category: CreateCategory;
  params: CreateOptions;
  /** Whether the works are to be published. */
  publish: Promise<boolean>;
  /** What is still to be made. A work that was taken on is never ordered again. */
  text: string;
  parts: readonly CreateSubtask[];
  started: StartedWorks;
  /** Once it was stopped, no sign-in takes it up again. */
  stopping: AbortController;
}

const INTENT = 'create.composer.generate';

/**
 * Makes jobs of the text in the composer, one run at a time. It belongs to the screen and not to the composer: who
 * looks at the history meanwhile finds the text there again when nothing has come of it.
 */
export function useCreateRun({ category, prompt, onStarted }: CreateRunOptions) {
  const [current] = useState(() => createCell<Press | null>(null));
  const isRunning = useValue(current) !== null;
  const { loginRequired } = useTexts(CREATION_TEXTS).create;
  useEffect(() => () => cancelResumeAfterSignIn(INTENT), []);

  /** What is there is not asked for again. */
  function leaveOut(words: string) {
    prompt.retire(words);
    const press = current.get();
    if (!press) return;
    press.text = withoutWork(press.text, words);
    press.parts = press.parts.filter((part) => part.prompt !== words);
  }
  const onMade = useEffectEvent((order: WorkOrder) => {
    if (order.publish !== undefined) leaveOut(order.words);
  });
  useEffect(() => madeOrders.subscribe(({ order }) => onMade(order)), []);
  useEffect(receiveLateWorks, []);

  async function start(press: Press): Promise<void> {
    const { params, text, parts, started } = press;
    const { signal } = press.stopping;
    if (signal.aborted || current.get() || !mayRun(text, press.category, parts.length)) return;
    const bucket = workspaceCacheBucket();
    current.set(press);
    prompt.take(text);
    if (parts.length > 1) {
      showToast(interpolate(textsNow(CREATION_TEXTS).submit.split, { count: parts.length }));
    }
    const publish = await press.publish;
    await Promise.all(
      parts.map(async ({ kind, prompt: words }) => {
        const answer = await askCreateJob(kind, words, { ...params, publish, signal });
        if (!answer.ok) return tellFailure(answer);
        const job = answer.value;
        signal.addEventListener('abort', () => void stopOrder(job.orderKey, bucket));
        started.jobs.push(job);
        if (!started.wish) started.wish = words;
        leaveOut(words);
      }),
    );
    if (signal.aborted) return;
    current.set(null);
    // Another account is signed in now. The text stays on the device for the user who wrote it.
    if (!stillCurrentWorkspace(bucket)) return;
    prompt.giveBack(press.text);
    if (started.jobs.length > 0) onStarted(started);
  }

  return {
    isRunning,
    /** Asks to sign in first, and then goes on by itself. */
    request(text: string, params: CreateOptions) {
      const wish = text.trim();
      if (!wish) return;
      const press: Press = {
        category,
        params,
        publish: settledAutoPublish(),
        text: wish,
        parts: splitIntoSubtasks(wish, category),
        started: { jobs: [], wish: '' },
        stopping: new AbortController(),
      };
      runSignedIn(loginRequired, () => start(press));
    },
    stop() {
      current.get()?.stopping.abort();
      current.set(null);
      prompt.giveBack();
    },
  };
}

function runSignedIn(message: string, run: () => Promise<void>): void {
  const onResume = () => runSignedIn(message, run);
  void askSignedIn({ intentKey: INTENT, message, onResume }, run);
}

/** Says why nothing was started. Whoever has stopped it, or has signed in since, did not ask. */
function tellFailure(answer: Result<unknown>): void {
  if (answer.ok || answer.failure.reason === 'cancelled') return;
  const { toastRetry, toastNoCredits } = textsNow(CREATION_TEXTS).create;
  const isShort = answer.failure.status === 402;
  if (paidOf(answer) === 'unknown') tellUnheard();
  else showToast(isShort ? toastNoCredits : toastRetry, { type: isShort ? 'warning' : 'error' });
  if (isShort) openCompute();
}

export type CreateRun = ReturnType<typeof useCreateRun>;
