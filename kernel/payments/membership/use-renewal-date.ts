/*
 * Turns a renewal time into a localized day, or null where none can be shown; the hook only adds
 * the current day stamp to what `renewalDay` works out.
 */
import { localeText, plainDay } from '@/kernel/i18n/fresh-stamp';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { dayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';

/** The day on which a membership is renewed, "Jan 1, 2030"; null once that day has passed. */
export function useRenewalDate(renewsAt: string | null, locale: LocaleCode): string | null {
  return renewalDay(renewsAt, locale, useDayStamp());
}

export function renewalDay(
  renewsAt: string | null,
  locale: LocaleCode,
  today = dayStamp(),
): string | null {
  const renewal = new Date(renewsAt ?? '');
  // A null time became '' above and so an invalid date. The comparison is strict, so the renewal
  // day itself still shows.
  if (Number.isNaN(renewal.getTime()) || dayStamp(renewal) < today) return null;
  const fields = { year: 'numeric', month: 'short', day: 'numeric' } as const;
  return localeText(renewal, locale, fields) ?? plainDay(renewal, locale);
}
