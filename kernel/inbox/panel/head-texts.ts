/*
 * Picks the wording for the inbox head and its views from the texts handed in, without state of
 * its own. viewLabel settles the two views that are no category and passes the rest to
 * categoryLabel, which the rows use too.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import type { InboxView } from './views';

type InboxTexts = TextsOf<typeof INBOX_TEXTS>;

/** What the head says under its title. */
export function inboxMetaLine(texts: InboxTexts, searching: boolean, unread: number): string {
  if (searching) return unread > 0 ? texts.unreadFound(unread) : texts.caughtUpFound;
  return unread > 0 ? texts.unreadCount(unread) : texts.caughtUp;
}

interface MarkAll {
  searching: boolean;
  view: InboxView;
  viewLabel: string;
  /** How many messages it would mark. */
  count: number;
}

/** Null when nothing is left to mark. */
export function inboxMarkAllLabel(
  texts: InboxTexts,
  { searching, view, viewLabel, count }: MarkAll,
): string | null {
  // Zero is settled before the search, so a search that leaves nothing to mark gets no label
  // either.
  if (count === 0) return null;
  if (searching) return texts.markAllFound(count);
  return view === 'all' || view === 'unread' ? texts.markAll : texts.markAllIn(viewLabel);
}

export function viewLabel(view: InboxView, texts: InboxTexts): string {
  switch (view) {
    case 'all':
      return texts.all;
    case 'unread':
      return texts.unread;
    default:
      return categoryLabel(view, texts);
  }
}

export function categoryLabel(category: string, texts: InboxTexts): string {
  if (category === 'agent') return texts.agents;
  // Whatever is neither agent nor interaction reads as system, an unknown string included.
  return category === 'interaction' ? texts.chats : texts.system;
}
