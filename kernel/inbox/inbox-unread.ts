import type { Source } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { inboxStore } from './inbox-store';
import { countInboxUnread } from './live-rows';
import { inboxReadMarks } from './read-marks';
import { SAMPLE_UNREAD_IDS } from './sample-ids';

/** How many messages wait; null while that is not known. */
export function inboxUnreadCount(): number | null {
  const rows = inboxStore.get().value;
  const marks = inboxReadMarks.get();
  // With one of the two alone the bell would show three, and two a moment later.
  if (rows === null || marks === null) return null;
  if (rows === 'sample') return SAMPLE_UNREAD_IDS.filter((id) => !marks.includes(id)).length;
  return countInboxUnread(rows, new Set(marks));
}

/** Whoever listens keeps the inbox fresh. */
const unread: Source<number | null> = {
  get: inboxUnreadCount,
  subscribe(listener) {
    let known = inboxUnreadCount();
    const tell = () => {
      const count = inboxUnreadCount();
      if (count === known) return;
      known = count;
      listener(count);
    };
    const ends = [inboxStore.subscribe(tell), inboxReadMarks.subscribe(tell)];
    return () => {
      for (const end of ends) end();
    };
  },
};

export const subscribeInboxUnread = unread.subscribe;

export function useInboxUnread(): number | null {
  return useValue(unread);
}

export async function reloadInboxUnread(): Promise<void> {
  await inboxStore.load(true);
}
