import { useEffect, useEffectEvent } from 'react';
import type { JobPage } from '@/kernel/creation/create-tab/use-job-lane';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { type HistoryWork, historyRow, seedFromRow } from './rows';

type Works = readonly HistoryWork[];

const PAGE = 10;

/** The works step by step, and the same for the sheet that steps through them. */
export function useCreateHistoryPaging(
  works: Works,
  /** Names the list: another one begins anew. */
  listKey: string,
  onPage: (page: JobPage) => void,
) {
  const locale = useLocale();
  const shown = useShownRows(works, PAGE, listKey);
  const pageOf = (unfolded: Works) => ({
    queue: unfolded.map((work) => seedFromRow(historyRow(work, locale))),
    left: works.length - unfolded.length,
  });
  const page = (): JobPage => ({ ...pageOf(shown.rows), expand: () => pageOf(shown.grow()) });

  const report = useEffectEvent(() => onPage(page()));
  const standing = `${locale} ${shown.left} ${shown.rows.map(({ id, status }) => `${id} ${status}`)}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it says when the page has changed.
  useEffect(() => report(), [standing]);

  return { shown, page };
}
