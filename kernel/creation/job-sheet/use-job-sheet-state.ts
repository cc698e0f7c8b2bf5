import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreateJobDetail, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import {
  type CreateJobActionResult,
  cancelCreateJobDetail,
  removeCreateJobDetail,
  retryCreateJobDetail,
} from '@/kernel/creation/jobs/job-actions';
import {
  canCancelCreateJob,
  canRetryCreateJob,
  detailFromSeed,
} from '@/kernel/creation/jobs/job-detail';
import { createJobs, fetchCreateJobDetail, watchCreateJob } from '@/kernel/creation/jobs/job-list';
import { hasReceipt, readPublishState } from '@/kernel/creation/publish/publish-state';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { deletedWorks } from '@/kernel/creation/works/deleted-works';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import type { Source } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';

export interface JobSheetOwner {
  /** None keeps the sheet closed. */
  job: CreateJobSeed | null;
  onClose: () => void;
  /** The job was cancelled, run again, removed or published. */
  onChanged?: () => void;
  /** True when the owner shows another job in its place. */
  onRemoved?: (id: string) => boolean;
}

interface Visit {
  /** Stays on view while the sheet slides out. */
  seed: CreateJobSeed;
  busy: boolean;
  /** The user has asked how the job stands. */
  reloading: boolean;
  /** What the user is being asked about. */
  confirmKind: 'cancel' | 'remove' | null;
  /** Whether the question says that the published work stays public after the job is removed. */
  removeShared: boolean;
  /** The user has removed the job in this sheet. It still shows the job until it has slid out. */
  isRemoved: boolean;
}

export interface ShownJob extends Visit {
  detail: CreateJobDetail;
}

export type JobSheetState = ReturnType<typeof useCreateJobSheetState>;

/**
 * The known jobs, without asking the server. For a sheet that is closed, or whose job no server knows. It only tells of
 * deletions.
 */
const atHand: Source<ReturnType<typeof createJobs.get>> = {
  get: createJobs.get,
  subscribe: (listener) => deletedWorks.subscribe(() => listener(createJobs.get())),
};

/** One job as it is known, and what can be done to it. */
export function useCreateJobSheetState({ job, onClose, onChanged, onRemoved }: JobSheetOwner) {
  const { job: texts } = useTexts(CREATION_TEXTS);
  const locale = useLocale();
  const [visit, setVisit] = useState(() => job && begin(job));
  // Lists build new seeds when the language changes, for example. The same job stays open then.
  if (job && job !== visit?.seed) {
    setVisit(visit && isSameJob(job, visit.seed) ? { ...visit, seed: job } : begin(job));
  }

  const jobId = job?.id ?? null;
  const live = job?.live === true;
  const { find, isGone } = useValue(live ? createJobs : atHand);
  const seed = visit?.seed;
  const detail = seed ? (seed.live && find(seed.id)) || detailFromSeed(seed) : null;
  const shown: ShownJob | null = visit && detail && { ...visit, detail };

  useEffect(() => {
    if (live && jobId !== null) return watchCreateJob(jobId);
  }, [live, jobId]);

  // Counts the jobs that were shown, so that a late answer about an earlier job shows no message.
  const visits = useRef(0);
  useEffect(() => {
    if (jobId === null) return;
    return () => {
      visits.current += 1;
    };
  }, [jobId]);

  // Closes the sheet when the account changes: the next account may not see this job.
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    if (jobId !== null) return subscribeAccountChange(() => leave());
  }, [jobId]);

  const change = (id: string, next: Partial<Visit>) =>
    setVisit((now) => (now?.seed.id === id ? { ...now, ...next } : now));

  async function act(run: (id: string) => Promise<CreateJobActionResult>): Promise<void> {
    if (jobId === null || visit?.busy || !live) return;
    const begun = visits.current;
    change(jobId, { busy: true });
    const { outcome } = await run(detail?.id ?? jobId);
    if (visits.current !== begun) return;
    change(jobId, { busy: false });
    if (outcome === 'failed') showToast(texts.retryLater, { type: 'error' });
    else if (outcome === 'unchanged') showToast(texts.unchanged);
    else showToast(texts[outcome], { type: 'success' });
    onChanged?.();
  }

  async function remove(): Promise<void> {
    if (jobId === null || visit?.busy) return;
    change(jobId, { busy: true, isRemoved: true });
    const isDone = await removeCreateJobDetail(detail?.id ?? jobId);
    change(jobId, { busy: false });
    if (isDone) {
      showToast(texts.removed, { type: 'success' });
      if (!onRemoved?.(jobId)) onClose();
    } else {
      showToast(texts.retryLater, { type: 'error' });
    }
    onChanged?.();
  }

  async function reload(): Promise<void> {
    if (jobId === null || !live || visit?.reloading) return;
    const begun = visits.current;
    change(jobId, { reloading: true });
    const isRead = (await fetchCreateJobDetail(jobId)) !== null;
    change(jobId, { reloading: false });
    if (isRead || visits.current !== begun || createJobs.get().isGone(jobId)) return;
    // Without a message the user would take the old status for the latest.
    showToast(texts.retryLater, { type: 'error' });
  }

  function ask(confirmKind: Visit['confirmKind']) {
    if (jobId === null) return;
    change(jobId, { confirmKind, removeShared: hasReceipt(readPublishState(detail?.id)) });
  }

  return {
    shown,
    // A work gets its own title when it is finished. Until then it is called as it was when the sheet was opened.
    title: resolveFriendlyJobTitle({ ...detail, title: detail?.title || seed?.title }, locale),
    live,
    isGone: seed !== undefined && !visit?.isRemoved && isGone(seed.id),
    inFlight: live && canCancelCreateJob(detail),
    canRetry: canRetryCreateJob(detail),
    askCancel: () => ask('cancel'),
    askRemove: () => ask('remove'),
    closeConfirm: () => ask(null),
    confirmActive() {
      ask(null);
      void (visit?.confirmKind === 'cancel' ? act(cancelCreateJobDetail) : remove());
    },
    onRetry() {
      if (canRetryCreateJob(detail)) void act(retryCreateJobDetail);
      else showToast(texts.unchanged);
    },
    reload: () => void reload(),
  };
}

function begin(seed: CreateJobSeed): Visit {
  return {
    seed,
    busy: false,
    reloading: false,
    confirmKind: null,
    removeShared: false,
    isRemoved: false,
  };
}

function isSameJob(job: CreateJobSeed, other: CreateJobSeed): boolean {
  return job.id === other.id && job.live === other.live;
}
