import { localeText, plainDay } from './fresh-stamp';
import { normalizeSupportedLocale } from './locale';

const WEEKDAYS = '日一二三四五六';

/** A day as one speaks of it: weekday, month and number. */
export function formatTodayLabel(date: Date, locale: string): string {
  const code = normalizeSupportedLocale(locale);
  if (code === 'zh' || code === 'zh-Hant') {
    return `${plainDay(date, code)}${code === 'zh' ? '周' : '週'}${WEEKDAYS[date.getDay()]}`;
  }
  const fields = { weekday: 'short', month: 'short', day: 'numeric' } as const;
  return localeText(date, locale, fields) ?? plainDay(date, locale);
}

/** A day in numbers, in the order in which the language writes them. @public */
export function formatDate(date: Date, locale: string): string {
  const fields = { year: 'numeric', month: 'numeric', day: 'numeric' } as const;
  return localeText(date, locale, fields) ?? plainDay(date, locale);
}
