/*
 * Gives a component the live publication state of one job, along with actions bound to that job.
 * The state comes from the shared `publishStates`, so components that show the same job agree.
 * Mounting or changing the job loads the stored intents and syncs the ledger. While the phase is
 * "queued", a timer asks again for a limited time.
 */
import { useEffect } from 'react';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { useValue } from '@/kernel/signals/use-value';
import { hydratePublishIntent } from './publish-intents';
import { refreshPublishPhase, syncPublishLedger } from './publish-ledger';
import { type PublishState, publishStates, readPublishState } from './publish-state';
import { type PublishOutcome, publishWork, withdrawWork } from './publish-work';

export interface JobPublication {
  state: PublishState;
  /** A publish request is under way. */
  busy: boolean;
  publish(work: Omit<PublishableWork, 'jobId'>): Promise<PublishOutcome>;
  /** Asks the platform again. Null when nobody could tell. */
  recheck(): ReturnType<typeof refreshPublishPhase>;
  withdraw(): Promise<boolean>;
}

const RECHECK_EVERY_MS = 6_000;
const MOST_RECHECKS = 10;

/** How far the publication of a job has got, and what can be done about it. */
export function usePublishState(jobId: string | null | undefined): JobPublication {
  // A missing job becomes an empty id, for which neither effect does anything.
  const id = jobId?.trim() ?? '';
  const state = readPublishState(id, useValue(publishStates));
  const { phase } = state;

  useEffect(() => {
    if (!id) return;
    void hydratePublishIntent();
    void syncPublishLedger();
  }, [id]);
  // Leaving "queued" or changing the job runs the cleanup, which stops the timer. Becoming queued
  // again starts a new count.
  useEffect(() => (id && phase === 'queued' ? recheckForAWhile(id) : undefined), [id, phase]);

  return {
    state,
    busy: phase === 'publishing',
    // The id comes last, so it wins over a `jobId` that slipped in with the work.
    publish: (work) => publishWork({ ...work, jobId: id }),
    recheck: () => refreshPublishPhase(id),
    withdraw: () => withdrawWork(id),
  };
}

function recheckForAWhile(jobId: string): () => void {
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    // Checks run at 6, 12 and so on up to 60 seconds; the eleventh tick, at 66 seconds, only stops
    // the timer.
    if (checks > MOST_RECHECKS) clearInterval(timer);
    else void check();
  }, RECHECK_EVERY_MS);
  async function check(): Promise<void> {
    const phase = await refreshPublishPhase(jobId);
    if (phase === 'published' || phase === 'gone') clearInterval(timer);
  }
  return () => clearInterval(timer);
}
