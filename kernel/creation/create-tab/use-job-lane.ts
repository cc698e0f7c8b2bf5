import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { dropFromList, stepInList } from '@/kernel/nav/list-steps';
import { useItemLane } from '@/kernel/nav/use-item-lane';
import { readCreateJobParam } from '@/kernel/surfaces/links/create-links';
import { findJobSeed } from './find-job-seed';

type Queue = readonly CreateJobSeed[];

/** How far a list is unfolded in which the open job stands. */
export interface JobPage {
  queue: Queue;
  /** How many wait behind the queue. */
  left: number;
  /** Unfolds more of them, and gives the list as it is then. */
  expand: () => Pick<JobPage, 'queue' | 'left'>;
}

interface Shown {
  job: CreateJobSeed | null;
  /** Null for a job that was opened by itself. */
  page: JobPage | null;
}

const NOTHING: Shown = { job: null, page: null };

/** The job whose sheet lies over the tab, in step with its address. */
export function useCreateJobLane() {
  const [shown, setShown] = useState(NOTHING);
  /** Named by a link, and still being looked up. */
  const wanted = useRef<string | null>(null);
  const address = useItemLane('job', readCreateJobParam, follow, true);
  const { job, page } = shown;

  function show(next: Shown) {
    wanted.current = null;
    setShown(next);
  }

  async function openById(id: string): Promise<void> {
    wanted.current = id;
    const found = await findJobSeed(id);
    // Meanwhile the user may have opened another, or left this one.
    if (wanted.current !== id) return;
    show({ job: found, page: null });
    if (!found) address.clear();
  }

  function follow(id: string | null) {
    if (id) void openById(id);
    else show(NOTHING);
  }

  const land = useEffectEvent(async (id: string) => {
    await openById(id);
    address.landed();
  });
  const { parked } = address;
  useEffect(() => {
    if (parked) void land(parked);
  }, [parked]);

  const shownId = job?.id ?? null;
  const mark = useEffectEvent((id: string | null) => {
    if (id) address.mark(id);
    else address.clear();
  });
  const { landing } = address;
  useEffect(() => {
    if (!landing) mark(shownId);
  }, [landing, shownId]);

  return {
    job,
    queue: page?.queue ?? [],
    left: page?.left ?? 0,
    openFromList: (seed: CreateJobSeed, from: JobPage) => show({ job: seed, page: from }),
    openAlone: (seed: CreateJobSeed) => show({ job: seed, page: null }),
    /** The list has changed. One that has moved away from the open job is not followed. */
    adoptPage(next: JobPage) {
      const known = next.queue.find(({ id }) => id === shownId);
      if (page && known) setShown({ job: known, page: next });
    },
    step: (seed: CreateJobSeed) => show({ job: seed, page }),
    /** Null while there is nothing to unfold. */
    expand:
      page &&
      (() => {
        const grown = { ...page, ...page.expand() };
        const next = shownId ? stepInList(grown.queue, shownId, 1) : null;
        show({ job: next ?? job, page: grown });
      }),
    /** True when another job is shown in the place of one that was removed. */
    drop(id: string): boolean {
      if (!page) return false;
      const { rest, next } = dropFromList(page.queue, id);
      const isStepping = id === shownId && next !== null;
      show({ job: isStepping ? next : job, page: { ...page, queue: rest } });
      return isStepping;
    },
    close: () => show(NOTHING),
  };
}
