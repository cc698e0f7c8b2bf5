import { resolveIntlTag } from './intl-tag';
import type { LocaleCode } from './locale';

export function formatClock(time: Date | number, locale: LocaleCode): string {
  return new Intl.DateTimeFormat(resolveIntlTag(locale), {
    hour: 'numeric',
    minute: '2-digit',
  }).format(time);
}

export function formatStamp(
  iso: string | null | undefined,
  locale: LocaleCode,
  fallback = '',
): string {
  const time = Date.parse(iso ?? '');
  if (Number.isNaN(time)) return fallback;
  return new Intl.DateTimeFormat(resolveIntlTag(locale), {
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  }).format(time);
}

/** With the year: "Dec 2, 2026, 10:00 AM". */
export function formatWhole(iso: string, locale: LocaleCode, fallback: string): string {
  const time = Date.parse(iso);
  if (Number.isNaN(time)) return fallback;
  return new Intl.DateTimeFormat(resolveIntlTag(locale), {
    dateStyle: 'medium',
    timeStyle: 'short',
  }).format(time);
}

/** A recording's length as "mm:ss"; there is no hour field. */
export function formatClockDuration(seconds: number): string {
  const whole = Number.isFinite(seconds) && seconds > 0 ? Math.floor(seconds) : 0;
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
