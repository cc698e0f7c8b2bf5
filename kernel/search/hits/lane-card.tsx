import { Fragment, type ReactElement, type ReactNode } from 'react';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';

interface LaneCardProps<Row> {
  title: string;
  caption?: string;
  rows: readonly Row[];
  rowKey: (row: Row) => string;
  /** Also gets the other rows on the screen, so that the user can step through them. */
  renderRow: (row: Row, shown: readonly Row[]) => ReactElement;
  /** Rows a page. */
  step: number;
  /** Names the list: another one begins with its first page. */
  listKey: string;
  /** In place of rows. */
  children?: ReactNode;
}

/** One lane of the search: its name, how it fares, and its rows page by page. */
export function LaneCard<Row>({
  title,
  caption,
  rows,
  rowKey,
  renderRow,
  step,
  listKey,
  children,
}: LaneCardProps<Row>) {
  const { more, fold } = useTexts(SEARCH_TEXTS);
  const shown = useShownRows(rows, step, listKey);
  return (
    <AppSection flush title={title} subtitle={caption}>
      {shown.rows.map((row) => (
        <Fragment key={rowKey(row)}>{renderRow(row, shown.rows)}</Fragment>
      ))}
      {children}
      <MoreRows of={shown} more={more} fold={fold} />
    </AppSection>
  );
}
