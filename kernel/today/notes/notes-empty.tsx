/*
 * Chooses what stands in place of the list when no note is visible. A search that found nothing
 * gets its own message with ways to clear it or search everywhere; otherwise the panel follows the
 * kind it is given and offers writing or retrying.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { AppPromo } from '@/kernel/today/cards/promo-card';
import type { SurfaceKind } from '@/kernel/today/surface/surface-kind';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { NoHits } from '@/kernel/ui/empty/no-hits';

interface TodayNotesEmptyProps {
  kind: SurfaceKind;
  query: string;
  onClearQuery: () => void;
  onCompose: () => void;
  /**
   * Typed unknown so that an async function fits too; its promise is not used here.
   */
  onRetry: () => unknown;
  onSearchHit: () => void;
}

/** Why no note is listed, and the way on. */
export function TodayNotesEmpty({
  kind,
  query,
  onClearQuery,
  onCompose,
  onRetry,
  onSearchHit,
}: TodayNotesEmptyProps) {
  const { surface } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { search } = useTexts(TODAY_TEXTS).notes;
  // A query of spaces counts as no query, so "  " leads to the panel below.
  if (query.trim() !== '') {
    return (
      <NoHits
        query={query}
        texts={search}
        onClear={onClearQuery}
        onSearchAll={(term) => {
          // The hit is reported before the overlay opens with the term.
          onSearchHit();
          openSearch(term);
        }}
      />
    );
  }
  return (
    <TodayStatePanel
      kind={kind}
      rows={3}
      showcase={<AppPromo title={today.writtenIn} body={today.emptyNotes} />}
      icon="note"
      actionLabel={surface.goWrite}
      onAction={onCompose}
      onRetry={onRetry}
    />
  );
}
