import type { InboxCopy } from '@/kernel/i18n/modules/inbox/inbox-copy';

/** What a screen reader says of the way into the inbox. */
export function inboxEntryReading(copy: InboxCopy, label: string, unread: number | null): string {
  return unread !== null && unread > 0 ? `${label}, ${copy.unreadCount(unread)}` : label;
}
