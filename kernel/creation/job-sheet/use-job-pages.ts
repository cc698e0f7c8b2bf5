import { useEffect, useEffectEvent } from 'react';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import type { JobPage } from './use-job-queue';

interface JobPagesOptions<Row> {
  step: number;
  /** Names the list: another one begins anew. */
  listKey: string;
  seedOf: (row: Row) => CreateJobSeed;
  /** Called with each change of the list, for the job sheet that steps through it. */
  onPage: (page: JobPage) => void;
}

/** Shows a long list of works step by step, and gives the job sheet the same rows to step through. */
export function useJobPages<Row extends { id: string }>(
  works: readonly Row[],
  { step, listKey, seedOf, onPage }: JobPagesOptions<Row>,
) {
  const locale = useLocale();
  const shown = useShownRows(works, step, listKey);
  const pageOf = (unfolded: readonly Row[]) => ({
    queue: unfolded.map(seedOf),
    left: works.length - unfolded.length,
  });
  const page = (): JobPage => ({ ...pageOf(shown.rows), expand: () => pageOf(shown.grow()) });

  const report = useEffectEvent(() => onPage(page()));
  const standing = `${locale} ${shown.left} ${shown.rows.map(({ id }) => id)}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it says when the page has changed.
  useEffect(() => report(), [standing]);

  return { shown, page };
}
