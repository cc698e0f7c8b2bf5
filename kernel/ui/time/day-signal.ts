import { useSyncExternalStore } from 'react';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';

const days = createBroadcast<string>();
let lastSeen = '';
let disarm: (() => void) | null = null;

/** The local calendar day as eight digits: 20260307. */
export function dayStamp(date: Date = new Date()): string {
  const month = String(date.getMonth() + 1).padStart(2, '0');
  const day = String(date.getDate()).padStart(2, '0');
  return `${String(date.getFullYear()).padStart(4, '0')}${month}${day}`;
}

/** The day as a date, for who must not read the clock while drawing: it would stay as it was then. */
export function dateOfDayStamp(stamp: string): Date {
  const [year, month, day] = [stamp.slice(0, 4), stamp.slice(4, 6), stamp.slice(6)].map(Number);
  return new Date(year ?? 0, (month ?? 1) - 1, day);
}

/** Hears each new day. One timer and one look at the app's return serve all listeners. */
export function subscribeDayChange(listener: (day: string) => void): () => void {
  disarm ??= arm();
  const leave = days.subscribe((day) => listener(day));
  return () => {
    leave();
    if (days.listening() > 0) return;
    disarm?.();
    disarm = null;
  };
}

/** The current day; its reader is drawn again when the day changes. */
export function useDayStamp(): string {
  return useSyncExternalStore(subscribeDayChange, today, today);
}

function today(): string {
  return dayStamp();
}

function arm(): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitForMidnight = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      checkDay();
      waitForMidnight();
    }, untilNextDay());
  };
  lastSeen = dayStamp();
  waitForMidnight();
  const leave = subscribeForegroundReturn(() => {
    checkDay();
    // The user may have traveled: in another time zone, midnight comes at another moment.
    waitForMidnight();
  });
  return () => {
    clearTimeout(timer);
    leave();
  };
}

function checkDay(): void {
  const day = dayStamp();
  if (day === lastSeen) return;
  lastSeen = day;
  days.emit(day);
}

/** To one second past midnight: a timer that fires a little early must not find the old day. */
function untilNextDay(): number {
  const now = new Date();
  const next = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 1);
  return Math.max(1000, next.getTime() - now.getTime());
}
