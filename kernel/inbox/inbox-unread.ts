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
  // Wait for both: with the messages alone, the bell would first show too many and then drop to the right number.
  if (rows === null || marks === null) return null;
  if (rows === 'sample') return SAMPLE_UNREAD_IDS.filter((id) => !marks.includes(id)).length;
  return countInboxUnread(rows, new Set(marks));
}

/** The number for the bell. While somebody listens to it, the inbox is kept up to date. */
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
