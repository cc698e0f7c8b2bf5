import type { DateKey } from '@/kernel/bff/checkin/daily-checkin';

// Days of the device's own calendar. Months run from 1 to 12.

export function formatDateKey(year: number, month: number, day: number): DateKey {
  return `${monthPrefix(year, month)}${twoDigits(day)}`;
}

/** The beginning of the keys of all days in that month. */
export function monthPrefix(year: number, month: number): string {
  return `${year}-${twoDigits(month)}-`;
}

export function getTodayDateString(now: Date = new Date()): DateKey {
  return formatDateKey(now.getFullYear(), now.getMonth() + 1, now.getDate());
}

export function getYesterdayDateString(now: Date = new Date()): DateKey {
  return getTodayDateString(new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1));
}

export function getTomorrowDateString(now: Date): DateKey {
  return getTodayDateString(new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1));
}

export function getDaysInMonth(year: number, month: number): number {
  return new Date(year, month, 0).getDate();
}

/** 0 is Sunday. */
export function getFirstDayOfWeek(year: number, month: number): number {
  return new Date(year, month - 1, 1).getDay();
}

function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}
