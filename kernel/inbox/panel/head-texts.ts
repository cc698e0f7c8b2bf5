import type { CopyTree } from '@/kernel/i18n/copy-types';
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
  { assistant }: CopyTree,
  { searching, view, viewLabel, count }: MarkAll,
): string | null {
  if (count === 0) return null;
  if (searching) return texts.markAllFound(count);
  return view === 'all' || view === 'unread' ? assistant.markAllRead : texts.markAllIn(viewLabel);
}

export function viewLabel(view: InboxView, texts: InboxTexts, copy: CopyTree): string {
  switch (view) {
    case 'all':
      return copy.home.filterAll;
    case 'unread':
      return texts.unread;
    default:
      return categoryLabel(view, copy);
  }
}

export function categoryLabel(category: string, { assistant }: CopyTree): string {
  if (category === 'agent') return assistant.agent;
  return category === 'interaction' ? assistant.chipChat : assistant.systemCategory;
}
