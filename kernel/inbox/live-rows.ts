import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';

/** Newest first. What has no time stands behind the rest, in the server's order. */
export function newestFirst(items: readonly InboxItem[]): readonly InboxItem[] {
  const timeOf = ({ createdAt }: InboxItem) => Date.parse(createdAt);
  const isDated = (item: InboxItem) => !Number.isNaN(timeOf(item));
  // Apart from the others: a comparison with a time that can't be read gives any order.
  const dated = items.filter(isDated).sort((a, b) => timeOf(b) - timeOf(a));
  return [...dated, ...items.filter((item) => !isDated(item))];
}

export function isUnread({ id, read }: InboxItem, marks: ReadonlySet<string>): boolean {
  return !read && !marks.has(id);
}

export function countInboxUnread(rows: readonly InboxItem[], marks: ReadonlySet<string>): number {
  return rows.filter((item) => isUnread(item, marks)).length;
}
