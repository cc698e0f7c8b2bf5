/*
 * Gathers the numbers for the room bar from the stored notes, the day's tasks and the cached
 * works. A zero becomes undefined.
 */
import { cachedWorks } from '@/kernel/creation/works/today-works';
import { useSession } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import type { TodayRoom } from '@/kernel/surfaces/links/today-links';
import { useDayTasks } from '@/kernel/today/brief/use-day-tasks';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';

export type TodayRoomCounts = { readonly [room in TodayRoom]?: number };

/** How much stands in each room. None has no number. */
export function useTodayRoomCounts(): TodayRoomCounts {
  // A guest gets no number for creations, even with works in the cache.
  const isGuest = useSession().kind === 'guest';
  // A guest's samples are not stored here, so they don't count.
  const notes = useValue(todayNotes)?.length;
  const tasks = useDayTasks().tasks.length;
  const works = useValue(cachedWorks).works?.length;
  return {
    notes: notes || undefined,
    tasks: tasks || undefined,
    creations: (!isGuest && works) || undefined,
  };
}
