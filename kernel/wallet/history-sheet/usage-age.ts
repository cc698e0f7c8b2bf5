/*
 * Words the time of a use in ever coarser steps, from the texts and the clock reading that the
 * caller hands in.
 */
import type { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { interpolate } from '@/kernel/i18n/translate';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** How long ago credits were used, and after a day the local time, as "03-07 09:05". */
export function usageAge(time: number, now: number, texts: typeof CREDITS_TEXTS.english): string {
  const age = now - time;
  // A time ahead of `now` gives a negative age and ends here, too.
  if (age < MINUTE_MS) return texts.justNow;
  // Rounds down: 119 minutes are 1 hour.
  const whole = (unit: number) => ({ count: Math.floor(age / unit) });
  if (age < HOUR_MS) return interpolate(texts.minutesAgo, whole(MINUTE_MS));
  if (age < DAY_MS) return interpolate(texts.hoursAgo, whole(HOUR_MS));
  const date = new Date(time);
  // Months count from 0, so March, 2, becomes 03.
  const [month, day, hours, minutes] = [
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
  ].map((part) => String(part).padStart(2, '0'));
  return `${month}-${day} ${hours}:${minutes}`;
}
