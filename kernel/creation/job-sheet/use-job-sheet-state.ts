import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import {
  type CreateJobActionResult,
  cancelCreateJobDetail,
  fetchCreateJobDetail,
  removeCreateJobDetail,
  retryCreateJobDetail,
} from '@/kernel/creation/jobs/job-actions';
import {
  type CreateJobDetail,
  canCancelCreateJob,
  canRetryCreateJob,
  detailFromSeed,
  UNKNOWN_STATUS,
} from '@/kernel/creation/jobs/job-detail';
import { hasReceipt, readPublishState } from '@/kernel/creation/publish/publish-state';
import { redeemFinishedWorks } from '@/kernel/creation/publish/redeem-works';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { CREATE_TODAY_TEXTS } from '@/kernel/i18n/modules/create-today/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { publishableWork } from './publishable-work';
import { useJobReads } from './use-job-reads';

export interface JobSheetOwner {
  /** None keeps the sheet closed. */
  job: CreateJobSeed | null;
  onClose: () => void;
  /** The job has ended, was cancelled, run again, removed or published: lists read again. */
  onChanged?: () => void;
  /** True when the owner shows another job in its place. */
  onRemoved?: (id: string) => boolean;
}

/** It stays on view while the sheet slides out. */
export interface ShownJob {
  seed: CreateJobSeed;
  detail: CreateJobDetail;
  busy: boolean;
  /** The user has asked how the job stands. */
  reloading: boolean;
  /** What the user is being asked about. */
  confirmKind: 'cancel' | 'remove' | null;
  /** Its work stays published when the job is removed. */
  removeShared: boolean;
}

export type JobSheetState = ReturnType<typeof useCreateJobSheetState>;

/** One job as it is known, and what can be done to it. */
export function useCreateJobSheetState({ job, onClose, onChanged, onRemoved }: JobSheetOwner) {
  const { job: texts } = useTexts(CREATE_TODAY_TEXTS);
  const locale = useLocale();
  const [opened, setOpened] = useState(job);
  const [shown, setShown] = useState(() => job && showFrom(job));
  const wishes = useRef(0);
  if (job !== opened) {
    setOpened(job);
    // Lists make their seeds anew, as in another language: the job that is open goes on.
    if (job) setShown(shown && isSameJob(job, opened) ? { ...shown, seed: job } : showFrom(job));
  }

  const jobId = job?.id ?? null;
  const live = job?.live === true;
  const detail = shown?.detail ?? null;
  const busy = shown?.busy ?? false;
  const inFlight = live && canCancelCreateJob(detail);

  const change = (id: string, next: Partial<ShownJob>) =>
    setShown((now) => (now?.seed.id === id ? { ...now, ...next } : now));
  // A job also answers to the id of the app that it has made, and then by its own.
  function takeDetail(id: string, next: CreateJobDetail) {
    change(id, { detail: next });
    if (inFlight && !canCancelCreateJob(next)) onChanged?.();
  }

  useJobReads({
    jobId: live ? jobId : null,
    moving: inFlight || detail?.status === UNKNOWN_STATUS,
    wishes,
    onDetail: takeDetail,
  });

  // An answer to what was asked of an earlier job is nobody's news any more.
  useEffect(() => {
    if (jobId === null) return;
    return () => {
      wishes.current += 1;
    };
  }, [jobId]);

  // A work gets its own title when it is finished. Until then it is called as it was when the sheet was opened.
  const named = { ...detail, title: detail?.title || shown?.seed.title };
  const title = resolveFriendlyJobTitle(named, locale);
  useEffect(() => {
    if (!live || detail?.status !== 'completed') return;
    void redeemFinishedWorks([publishableWork(detail, title)]);
  }, [live, detail, title]);

  // What the next account may not see, it does not find open either.
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    if (jobId !== null) return subscribeAccountChange(() => leave());
  }, [jobId]);

  async function act(run: (id: string) => Promise<CreateJobActionResult>): Promise<void> {
    if (jobId === null || busy || !live) return;
    wishes.current += 1;
    const wish = wishes.current;
    change(jobId, { busy: true });
    const result = await run(detail?.id ?? jobId);
    if (wishes.current !== wish) return;
    change(jobId, { busy: false, ...(result.detail && { detail: result.detail }) });
    if (result.outcome === 'failed') showToast(texts.retryLater, { type: 'error' });
    else if (result.outcome === 'unchanged') showToast(texts.unchanged);
    else showToast(texts[result.outcome], { type: 'success' });
    onChanged?.();
  }

  async function remove(): Promise<void> {
    if (jobId === null || busy) return;
    change(jobId, { busy: true });
    const isGone = await removeCreateJobDetail(detail?.id ?? jobId);
    change(jobId, { busy: false });
    if (isGone) {
      showToast(texts.removed, { type: 'success' });
      if (!onRemoved?.(jobId)) onClose();
    } else {
      showToast(texts.retryLater, { type: 'error' });
    }
    onChanged?.();
  }

  async function reload(): Promise<void> {
    if (jobId === null || !live || shown?.reloading) return;
    const wish = wishes.current;
    change(jobId, { reloading: true });
    const next = await fetchCreateJobDetail(jobId);
    change(jobId, { reloading: false });
    if (next) takeDetail(jobId, next);
    // What stands there would pass for the latest.
    else if (wishes.current === wish) showToast(texts.retryLater, { type: 'error' });
  }

  function ask(confirmKind: ShownJob['confirmKind']) {
    if (jobId === null) return;
    change(jobId, { confirmKind, removeShared: hasReceipt(readPublishState(detail?.id)) });
  }

  return {
    shown,
    title,
    live,
    inFlight,
    canRetry: canRetryCreateJob(detail),
    askCancel: () => ask('cancel'),
    askRemove: () => ask('remove'),
    closeConfirm: () => ask(null),
    confirmActive() {
      ask(null);
      void (shown?.confirmKind === 'cancel' ? act(cancelCreateJobDetail) : remove());
    },
    onRetry() {
      if (canRetryCreateJob(detail)) void act(retryCreateJobDetail);
      else showToast(texts.unchanged);
    },
    reload: () => void reload(),
  };
}

function showFrom(seed: CreateJobSeed): ShownJob {
  return {
    seed,
    detail: detailFromSeed(seed),
    busy: false,
    reloading: false,
    confirmKind: null,
    removeShared: false,
  };
}

function isSameJob(job: CreateJobSeed, other: CreateJobSeed | null): boolean {
  return job.id === other?.id && job.live === other.live;
}
