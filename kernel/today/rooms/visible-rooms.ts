import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useModuleOn } from '@/kernel/modules/module-gate';
import type { TodayRoom } from '@/kernel/surfaces/links/today-links';
import { type TodayRoomRow, todayRooms } from '@/kernel/today/room-table';

const LEAST = 2;

/** The rooms that the platform offers. One alone would be no choice: then all are offered. */
export function useVisibleTodayRooms(
  copy: Pick<TextsOf<typeof TODAY_TEXTS>, 'today'>,
): readonly TodayRoomRow[] {
  const isOn: Readonly<Record<TodayRoom, boolean>> = {
    brief: useModuleOn('today.brief'),
    tasks: useModuleOn('today.tasks'),
    notes: true,
    creations: useModuleOn('today.creations'),
    assistant: useModuleOn('today.assistant'),
  };
  const rooms = todayRooms(copy);
  const offered = rooms.filter(({ id }) => isOn[id]);
  return offered.length < LEAST ? rooms : offered;
}

/** A wanted room that isn't offered gives way to the first. */
export function pickTodayRoom(
  offered: readonly Pick<TodayRoomRow, 'id'>[],
  wanted: TodayRoom,
): TodayRoom {
  return offered.find(({ id }) => id === wanted)?.id ?? offered[0]?.id ?? 'notes';
}
