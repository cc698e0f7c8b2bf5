/*
 * Opens the Today screen, at a certain room if one is asked for. The room travels two ways: as a
 * parked intent for subscribers, and in the address, where readTodayRoomParam can read it back.
 */
import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

const TODAY_ROOMS = ['brief', 'notes', 'creations', 'tasks', 'assistant'] as const;
export type TodayRoom = (typeof TODAY_ROOMS)[number];

const rooms = createParkedIntent<TodayRoom>();

/**
 * Matches exactly once trimmed: " notes " gives "notes", "Notes" gives null.
 */
export function keepTodayRoomId(text: string | null | undefined): TodayRoom | null {
  const id = text?.trim();
  return TODAY_ROOMS.find((room) => room === id) ?? null;
}

export function readTodayRoomParam(value: RouteParam): TodayRoom | null {
  return keepTodayRoomId(firstParam(value));
}

export function openTodayHome(): void {
  navigateScreen('/today');
}

export function openTodayRoom(room: TodayRoom): void {
  // Delivered before navigating, so a listener already there has the room when the address
  // changes.
  rooms.deliver(room);
  navigateScreen(`/today?room=${encodeURIComponent(room)}`);
}

/** The listener also gets a room that was asked for shortly before the screen mounted. */
export function subscribeTodayRoom(listener: (room: TodayRoom) => void): () => void {
  return rooms.subscribe(listener);
}
