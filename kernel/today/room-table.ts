/*
 * Turns the room texts into rows with icon, accent and label, in the order in which the rooms are
 * listed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import type { TodayRoom } from '@/kernel/surfaces/links/today-links';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colors } from '@/kernel/ui/theme/color-sets';
import { amber, mint, pink, violet } from '@/kernel/ui/theme/palette';

export interface TodayRoomRow {
  id: TodayRoom;
  icon: AppIconName;
  accent: string;
  label: string;
}

/**
 * A room without a colour here is a type error; the list in todayRooms has no such check.
 */
export const TODAY_ACCENT: Readonly<Record<TodayRoom, string>> = {
  brief: mint,
  notes: pink,
  creations: violet,
  tasks: amber,
  // Whatever colour the user has picked.
  assistant: colors.accent,
};

export function todayRooms({
  today,
}: Pick<TextsOf<typeof TODAY_TEXTS>, 'today'>): readonly TodayRoomRow[] {
  // The order counts: pickTodayRoom falls back to the first offered row. The const assertion keeps
  // the ids literal, so that they can index TODAY_ACCENT.
  const rooms = [
    { id: 'brief', icon: 'news', label: today.brief },
    { id: 'tasks', icon: 'check', label: today.tabTasks },
    { id: 'notes', icon: 'note', label: today.tabNotes },
    { id: 'creations', icon: 'wand', label: today.tabCreations },
    { id: 'assistant', icon: 'robot', label: today.tabAssistant },
  ] as const;
  return rooms.map((room) => ({ ...room, accent: TODAY_ACCENT[room.id] }));
}
