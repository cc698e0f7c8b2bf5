/*
 * Offers the inbox views as a rail of filter chips with their counts, in the order of INBOX_VIEWS.
 * The chosen view is held by the caller, who hears of a pick through onPick.
 */
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxFilterReading } from '@/kernel/inbox/inbox-entry-reading';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { viewLabel } from './head-texts';
import { countFor, INBOX_VIEWS, type InboxView } from './views';

interface ViewChipsProps {
  /** What the search has found: the counts follow it. */
  found: readonly InboxItem[];
  marks: ReadonlySet<string>;
  view: InboxView;
  onPick: (view: InboxView) => void;
}

export function ViewChips({ found, marks, view, onPick }: ViewChipsProps) {
  const texts = useTexts(INBOX_TEXTS);
  const options = INBOX_VIEWS.map((id) => {
    const label = viewLabel(id, texts);
    // Counted without the stuck messages that filterRows can keep, so the unread count may be
    // lower than the number of rows listed.
    const count = countFor(found, id, marks);
    return { id, label, count, reading: inboxFilterReading(texts, label, id === 'unread', count) };
  });
  return <AppFilterRail options={options} value={view} onChange={onPick} sheetKeys />;
}
