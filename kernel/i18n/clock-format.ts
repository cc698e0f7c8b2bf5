/*
 * Writes times and durations for display. Unreadable dates end in the caller's fallback, and where
 * localeText gives nothing, a plain form stands in.
 */
import { dateTimeText, localeText, plainClock } from './fresh-stamp';
import type { LocaleCode } from './locale';
import { formatNoteCreatedAt } from './note-stamp';

export function formatClock(time: Date | number, locale: LocaleCode): string {
  const date = new Date(time);
  return localeText(date, locale, { hour: 'numeric', minute: '2-digit' }) ?? plainClock(date);
}

export function formatStamp(
  iso: string | null | undefined,
  locale: LocaleCode,
  fallback = '',
): string {
  // A null or missing stamp becomes an empty string, which parses to NaN like any other unreadable
  // date.
  const time = Date.parse(iso ?? '');
  return Number.isNaN(time) ? fallback : dateTimeText(new Date(time), locale);
}

/** With the year: "Dec 2, 2026, 10:00 AM". */
export function formatWhole(iso: string, locale: LocaleCode, fallback: string): string {
  const time = Date.parse(iso);
  if (Number.isNaN(time)) return fallback;
  const written = localeText(new Date(time), locale, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
  return written ?? formatNoteCreatedAt(iso);
}

/** A recording's length as "mm:ss"; there is no hour field. */
export function formatClockDuration(seconds: number): string {
  // NaN, infinite and negative lengths show as 00:00; 125.9 is cut to 125 and gives 02:05.
  const whole = Number.isFinite(seconds) && seconds > 0 ? Math.floor(seconds) : 0;
  // Minutes run on past 59: 3725 seconds are 62:05.
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
