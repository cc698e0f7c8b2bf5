import { INBOX_TEXTS } from '@/kernel/i18n/modules/inbox/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { viewLabel } from './head-texts';
import type { InboxView } from './views';

interface InboxBlankProps {
  query: string;
  view: InboxView;
  onViewAll: () => void;
  onClearQuery: () => void;
}

/** Why there is nothing to list, and the way on. */
export function InboxBlank({ query, view, onViewAll, onClearQuery }: InboxBlankProps) {
  const copy = useTexts();
  const texts = useTexts(INBOX_TEXTS);
  const term = query.trim();
  if (term) {
    return (
      <SignedEmpty
        icon="search"
        title={texts.emptyTitle}
        // By a function: a term may hold what a replacement text would take for its own signs.
        body={texts.emptyBody.replace('{q}', () => term)}
        actionLabel={texts.emptyAction}
        onAction={onClearQuery}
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
