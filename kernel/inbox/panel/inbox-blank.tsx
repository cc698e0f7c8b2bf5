/*
 * Chooses what stands in place of an empty list. A search text wins over the view; then the all
 * view gets a plain notice without a button, and the narrower views offer a press that leads back
 * to all.
 */
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SheetNoHits } from '@/kernel/surfaces/search/sheet-no-hits';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { viewLabel } from './head-texts';
import type { InboxView } from './views';

interface InboxBlankProps {
  query: string;
  view: InboxView;
  onViewAll: () => void;
  onClearQuery: () => void;
  /** The user leaves for the search over everything. */
  onOpen: () => void;
}

/** Why there is nothing to list, and the way on. */
export function InboxBlank({ query, view, onViewAll, onClearQuery, onOpen }: InboxBlankProps) {
  const texts = useTexts(INBOX_TEXTS);
  // A query of blanks alone counts as no search and falls through to the view.
  if (query.trim()) {
    return <SheetNoHits query={query} texts={texts} onClear={onClearQuery} onOpen={onOpen} />;
  }
  if (view === 'all') {
    return <SignedEmpty icon="bell" title={texts.inboxEmptyTitle} body={texts.inboxEmptyBody} />;
  }
  // Unread has wording of its own; for a category the title is built around its label.
  const isUnread = view === 'unread';
  return (
    <SignedEmpty
      icon="bell"
      title={isUnread ? texts.unreadEmptyTitle : texts.filterEmptyTitle(viewLabel(view, texts))}
      body={isUnread ? texts.unreadEmptyBody : texts.filterEmptyBody}
      actionLabel={texts.viewAll}
      onAction={onViewAll}
    />
  );
}
