/*
 * Maps the open room to its component and hands on what that one needs. Notes, tasks and creations
 * get the reload key, while the brief gets its data ready from the parent.
 */
import type { TodayRoom } from '@/kernel/surfaces/links/today-links';
import { TodayBrief } from '@/kernel/today/brief/today-brief';
import type { DayBrief } from '@/kernel/today/brief/use-day-brief';
import { TodayCompanion } from '@/kernel/today/companion/today-companion';
import { TodayCreations } from '@/kernel/today/creations/today-creations';
import { TodayNotes } from '@/kernel/today/notes/today-notes';
import { TodayTasks } from '@/kernel/today/tasks/today-tasks';

interface TodayPaneProps {
  room: TodayRoom;
  brief: DayBrief;
  /** Grows with each pull to refresh. */
  reloadKey: number;
}

/** The room that one is in. */
export function TodayPane({ room, brief, reloadKey }: TodayPaneProps) {
  // Each room is a component of its own, so changing rooms unmounts the last one with its local
  // state. A new room needs a case here, as there is no default.
  switch (room) {
    case 'brief':
      return <TodayBrief brief={brief} />;
    case 'creations':
      return <TodayCreations reloadKey={reloadKey} />;
    case 'tasks':
      return <TodayTasks reloadKey={reloadKey} />;
    case 'assistant':
      return <TodayCompanion />;
    case 'notes':
      return <TodayNotes reloadKey={reloadKey} />;
  }
}
