import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { isUnread } from '@/kernel/inbox/live-rows';

const MOST_OTHERS = 2;

/** The message that greets the user, and those that may stand below it. */
export function featuredMessage(
  items: readonly InboxItem[],
  marks: ReadonlySet<string>,
): { featured: InboxItem | null; others: readonly InboxItem[] } {
  const featured =
    items.find(({ category }) => category === 'agent') ??
    items.find((item) => isUnread(item, marks)) ??
    items[0] ??
    null;
  return { featured, others: items.filter((item) => item !== featured).slice(0, MOST_OTHERS) };
}
