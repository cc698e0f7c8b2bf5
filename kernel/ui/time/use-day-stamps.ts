import { useState, useSyncExternalStore } from 'react';
import {
  formatFreshStamp,
  JUST_NOW_MS,
  nextFreshStampChangeAt,
  type StampLabels,
} from '@/kernel/i18n/fresh-stamp';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { useDayStamp } from './day-signal';
import { useRefreshAt } from './use-refresh-at';

type Time = string | null | undefined;
type FreshStamp = (time: Time) => string | null;

/**
 * A formatter of relative times whose owner is drawn again when one of them would read differently. The
 * formatter is then a new one, so that rows which are drawn anew only for new properties follow.
 */
export function useFreshStamps(
  locale: LocaleCode,
  { now, today, yesterday }: StampLabels,
): FreshStamp {
  const [recent] = useState(createRecentTimes);
  const day = useDayStamp();
  const zone = useSyncExternalStore(subscribeForegroundReturn, zoneOffset, zoneOffset);
  const refreshes = useRefreshAt(recent.nextChangeAt);

  const key = JSON.stringify([day, zone, refreshes, locale, now, today, yesterday]);
  const make = () => {
    const labels = today === undefined ? { now, yesterday } : { now, yesterday, today };
    const stamp: FreshStamp = (time) => {
      recent.note(time);
      return formatFreshStamp(time, locale, labels);
    };
    return { key, stamp };
  };
  const [held, setHeld] = useState(make);
  if (held.key !== key) setHeld(make());
  return held.stamp;
}

/** The same with the words of the language; the fallback stands for a time that can't be read. */
export function useDayStamps(locale: LocaleCode): (time: Time, fallback: string) => string {
  const { stampNow, stampToday, stampYesterday } = textsIn(locale).common;
  const stamp = useFreshStamps(locale, {
    now: stampNow,
    today: stampToday,
    yesterday: stampYesterday,
  });
  return (time, fallback) => stamp(time) ?? fallback;
}

/** Read anew on each return to the app, since the user may have traveled. */
function zoneOffset(): number {
  return new Date().getTimezoneOffset();
}

/** The times that still read "just now". They outlive a draw: the next one may reuse texts without asking again. */
function createRecentTimes() {
  const times = new Set<string>();
  const isOver = (time: string) => !(Date.parse(time) + JUST_NOW_MS > Date.now());
  return {
    note(time: Time) {
      if (time && !isOver(time)) times.add(time);
    },
    nextChangeAt(): number | null {
      for (const time of times) if (isOver(time)) times.delete(time);
      return nextFreshStampChangeAt([...times]);
    },
  };
}
