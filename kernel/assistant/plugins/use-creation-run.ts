import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { DockTrayState } from '@/kernel/assistant/kit/providers/slots';
import {
  type CreateJob,
  type CreateJobSeed,
  seedFromAcceptedJob,
} from '@/kernel/creation/jobs/create-job';
import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { startedWords, tellUnheard } from '@/kernel/creation/jobs/order-words';
import { askCreateJob } from '@/kernel/creation/jobs/start-job';
import { cutText } from '@/kernel/i18n/cut-text';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { paidOf } from '@/kernel/net/paid';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** What the tray can have made, each with its word to the user. */
const STARTED = {
  music: 'intentStartedMusic',
  visual: 'intentStartedVisual',
  video: 'intentStartedVideo',
} as const;

type TrayCreation = keyof typeof STARTED;

export function isTrayCreation(branch: string | undefined): branch is TrayCreation {
  return branch !== undefined && Object.hasOwn(STARTED, branch);
}

/** One work at a time is started from the tray. It can be stopped until the platform has taken it on. */
export function useCreationRun({ visible, onClose, onSend, onLocalReply }: DockTrayState) {
  const home = useTexts(HOME_TEXTS);
  const locale = useLocale();
  const current = useRef<AbortController | null>(null);
  const [pending, setPending] = useState(false);
  const [job, setJob] = useState<CreateJobSeed | null>(null);

  function end() {
    current.current = null;
    setPending(false);
  }
  function stop() {
    current.current?.abort();
    end();
  }
  const leave = useEffectEvent(stop);
  useEffect(() => (visible ? () => leave() : undefined), [visible]);

  /** Ordered, and no answer came. Once it turns out to be made, nobody is to send it again. */
  const unheard = useRef<string | null>(null);
  const onMade = useEffectEvent((words: string) => {
    if (!visible || unheard.current !== words) return;
    unheard.current = null;
    onClose();
  });
  useEffect(() => madeOrders.subscribe(({ order }) => onMade(order.words)), []);

  async function start(kind: TrayCreation, prompt: string, name: string): Promise<void> {
    if (current.current) return;
    const run = new AbortController();
    current.current = run;
    unheard.current = null;
    setPending(true);
    const bucket = workspaceCacheBucket();
    const answer = await askCreateJob(kind, prompt, { locale, signal: run.signal });
    if (run.signal.aborted) return;
    end();
    // If the account has changed, the new one must not send what the last one has asked for.
    if (!stillSameHand(bucket)) return;
    // It may be in the making, and the assistant's answer to the same would be paid on top. Sent again, it is found.
    const isOver = answer.ok || answer.failure.reason === 'cancelled';
    if (!isOver && paidOf(answer) === 'unknown') {
      unheard.current = prompt.trim();
      return tellUnheard();
    }
    onClose();
    if (!answer.ok) {
      // The assistant can still help with it, and knows what to say when there are no credits left.
      onSend(prompt);
      return;
    }
    const started = answer.value;
    const title = started.title?.trim() || name;
    onLocalReply?.(progressLine(started, title, createJobStatusLabel(started.status, locale)));
    showToast(startedWords(started, home[STARTED[kind]]), { type: 'success' });
    setJob(seedFromAcceptedJob(started, title));
  }

  return { pending, job, start, stop, closeJob: () => setJob(null) };
}

/** What the thread keeps of it. */
function progressLine({ id, progress }: CreateJob, title: string, status: string): string {
  const block = {
    type: 'progress',
    title: cutText(title, 120),
    ...(progress >= 0 && progress <= 1 && { progress }),
    ...(status && { status: cutText(status, 400) }),
    jobId: id,
  };
  return JSON.stringify({ blocks: [block] });
}
