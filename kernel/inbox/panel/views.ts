import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { isUnread } from '@/kernel/inbox/live-rows';

type Ids = ReadonlySet<string>;

export const INBOX_VIEWS = ['all', 'unread', 'agent', 'interaction', 'system'] as const;
export type InboxView = (typeof INBOX_VIEWS)[number];

/** What was read while the unread ones were shown is stuck there: a message must not vanish under the finger. */
export function filterRows(
  rows: readonly InboxItem[],
  view: InboxView,
  marks: Ids,
  stuck?: Ids,
): readonly InboxItem[] {
  if (view === 'all') return rows;
  if (view !== 'unread') return rows.filter(({ category }) => category === view);
  return rows.filter((item) => isUnread(item, marks) || stuck?.has(item.id));
}

export function countFor(rows: readonly InboxItem[], view: InboxView, marks: Ids): number {
  return filterRows(rows, view, marks).length;
}
