import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { NoHits } from '@/kernel/ui/empty/no-hits';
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
  const copy = useTexts();
  const texts = useTexts(INBOX_TEXTS);
  if (query.trim()) {
    return (
      <NoHits
        query={query}
        texts={texts}
        onClear={onClearQuery}
        onSearchAll={(term) => closeThenOpen(onOpen, () => openSearch(term))}
      />
    );
  }
  if (view === 'all') {
    return <SignedEmpty icon="bell" title={texts.inboxEmptyTitle} body={texts.inboxEmptyBody} />;
  }
  const isUnread = view === 'unread';
  return (
    <SignedEmpty
      icon="bell"
      title={
        isUnread ? texts.unreadEmptyTitle : texts.filterEmptyTitle(viewLabel(view, texts, copy))
      }
      body={isUnread ? texts.unreadEmptyBody : texts.filterEmptyBody}
      actionLabel={texts.viewAll}
      onAction={onViewAll}
    />
  );
}
