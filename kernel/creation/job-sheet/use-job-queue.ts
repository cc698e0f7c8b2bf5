import { useState } from 'react';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { dropFromList, stepInList } from '@/kernel/nav/list-steps';

type Queue = readonly CreateJobSeed[];

/** The part of a list that is shown so far. The open job stands in it. */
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

/** The open job, and the list through which its sheet steps. `onShow` comes before each change of them. */
export function useJobQueue(onShow?: () => void) {
  const [shown, setShown] = useState(NOTHING);
  const { job, page } = shown;
  const shownId = job?.id ?? null;

  function show(next: Shown) {
    onShow?.();
    setShown(next);
  }

  function expand(from: JobPage) {
    const grown = { ...from, ...from.expand() };
    const next = shownId ? stepInList(grown.queue, shownId, 1) : null;
    show({ job: next ?? job, page: grown });
  }

  /** True when another job is shown in the place of one that was removed. */
  function drop(id: string): boolean {
    if (!page) return false;
    const { rest, next } = dropFromList(page.queue, id);
    const isStepping = id === shownId && next !== null;
    show({ job: isStepping ? next : job, page: { ...page, queue: rest } });
    return isStepping;
  }

  const close = () => show(NOTHING);
  return {
    openFromList: (seed: CreateJobSeed, from: JobPage) => show({ job: seed, page: from }),
    openAlone: (seed: CreateJobSeed) => show({ job: seed, page: null }),
    /** Takes over a changed list, if the open job is still in it. */
    adoptPage(next: JobPage) {
      const known = next.queue.find(({ id }) => id === shownId);
      if (page && known) setShown({ job: known, page: next });
    },
    close,
    /** What the job sheet is drawn with. */
    sheet: {
      job,
      queue: page?.queue ?? [],
      more: page?.left ?? 0,
      onStep: (seed: CreateJobSeed) => show({ job: seed, page }),
      onMore: page ? () => expand(page) : undefined,
      onRemoved: drop,
      onClose: close,
    },
  };
}
