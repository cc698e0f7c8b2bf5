/*
 * Keeps the job sheet and the job in the tab's address in step, in both directions. An id from the
 * address is looked up and opened in the queue, and the job the queue shows is written back to the
 * address. The two effects depend on each other: nothing is written back while an address is still
 * landing.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useJobQueue } from '@/kernel/creation/job-sheet/use-job-queue';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import { textsNow } from '@/kernel/i18n/texts';
import { useItemLane } from '@/kernel/nav/use-item-lane';
import { readCreateJobParam } from '@/kernel/surfaces/links/create-links';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { findJobSeed } from './find-job-seed';

/** The job whose sheet lies over the tab, in step with its address. */
export function useCreateJobLane() {
  /** Named by a link, and still being looked up. */
  const wanted = useRef<string | null>(null);
  const queue = useJobQueue(() => {
    // A lookup still under way no longer matches after this, and its result is dropped.
    wanted.current = null;
  });
  const address = useItemLane('job', readCreateJobParam, follow, true);

  async function openById(id: string): Promise<void> {
    // The latest id wins: if B is asked for while A is looked up, A's answer finds B here and does
    // nothing.
    wanted.current = id;
    const found = await findJobSeed(id);
    // Meanwhile the user may have opened another, or left this one.
    if (wanted.current !== id) return;
    if (found && found !== 'gone') return queue.openAlone(found);
    queue.close();
    address.clear();
    const { gone } = textsNow(CREATION_TEXTS).job;
    showToast(found ? gone : textsNow(LINKS_TEXTS).contentAway, { type: 'warning' });
  }

  function follow(id: string | null) {
    if (id) void openById(id);
    else queue.close();
  }

  const land = useEffectEvent(async (id: string) => {
    await openById(id);
    // Told only after the lookup, whether or not it found a job.
    address.landed();
  });
  const { parked } = address;
  useEffect(() => {
    if (parked) void land(parked);
  }, [parked]);

  const shownId = queue.sheet.job?.id ?? null;
  const mark = useEffectEvent((id: string | null) => {
    if (id) address.mark(id);
    else address.clear();
  });
  const { landing } = address;
  useEffect(() => {
    // Until the linked job is open shownId is null, and marking that would clear the address being
    // followed.
    if (!landing) mark(shownId);
  }, [landing, shownId]);

  return queue;
}
