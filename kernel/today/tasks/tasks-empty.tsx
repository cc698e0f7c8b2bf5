/*
 * Fills the place of the list when it has no rows, with one of two views: a search without hits,
 * which can be cleared or taken to the global search, or a panel that tells why the list is empty
 * and offers a new to-do. The query is looked at first, so `emptyKind` plays no part while
 * somebody searches.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { SurfaceKind } from '@/kernel/today/surface/surface-kind';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { NoHits } from '@/kernel/ui/empty/no-hits';

interface TasksEmptyViewProps {
  query: string;
  emptyKind: SurfaceKind;
  onClearQuery: () => void;
  onOpenGlobalSearch: (term: string) => void;
  onAddNew: () => void;
  /** Only where asking again may bring something. */
  onRetry?: () => unknown;
}

/** Why no to-do is listed, and the way on. */
export function TasksEmptyView({
  query,
  emptyKind,
  onClearQuery,
  onOpenGlobalSearch,
  onAddNew,
  onRetry,
}: TasksEmptyViewProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { search } = useTexts(TODAY_TEXTS).tasks;
  // Spaces alone do not count as a search.
  if (query.trim() === '') {
    return (
      <TodayStatePanel
        kind={emptyKind}
        rows={3}
        icon="check"
        emptyTitle={today.writtenIn}
        emptyBody={today.emptyTodos}
        actionLabel={today.todosNew}
        onAction={onAddNew}
        onRetry={onRetry}
      />
    );
  }
  return (
    <NoHits query={query} texts={search} onClear={onClearQuery} onSearchAll={onOpenGlobalSearch} />
  );
}
