import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';

type InboxTexts = TextsOf<typeof INBOX_TEXTS>;

/** What a screen reader says of the way into the inbox. */
export function inboxEntryReading(
  { unreadCount }: InboxTexts,
  label: string,
  unread: number | null,
): string {
  return unread !== null && unread > 0 ? `${label}, ${unreadCount(unread)}` : label;
}

/** What it says of a chip that narrows the list. */
export function inboxFilterReading(
  { unreadCount, messageCount }: InboxTexts,
  label: string,
  isUnreadView: boolean,
  count: number,
): string {
  return isUnreadView ? unreadCount(count) : `${label}, ${messageCount(count)}`;
}
