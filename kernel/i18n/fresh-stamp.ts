import { dateFormatTag } from './intl-tag';
import { normalizeSupportedLocale } from './locale';

export const JUST_NOW_MS = 120_000;

const DAY_MS = 86_400_000;
const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

type Stamp = string | null | undefined;

export interface StampLabels {
  now: string;
  yesterday: string;
  /** When given, every stamp but a just-now one carries the time of day. */
  today?: string;
}

/** The short relative time beside messages and recent items; null when the stamp can't be read. */
export function formatFreshStamp(
  stamp: Stamp,
  locale: string | null | undefined,
  labels: StampLabels,
): string | null {
  const time = parseStamp(stamp);
  const gap = freshStampDayGap(stamp);
  if (time === null || gap === null) return null;
  if (isJustNow(stamp)) return labels.now;
  const date = new Date(time);
  const { today, yesterday } = labels;
  if (gap === 0) return today ? `${today} ${clockText(date, locale)}` : clockText(date, locale);
  if (gap === 1) return today ? `${yesterday} ${clockText(date, locale)}` : yesterday;
  return today ? dateTimeText(date, locale) : monthDayText(date, locale);
}

export function isJustNow(stamp: Stamp): boolean {
  const time = parseStamp(stamp);
  if (time === null) return false;
  const age = Date.now() - time;
  return age >= 0 && age < JUST_NOW_MS;
}

/** Calendar days from the stamp's day to today: 0 today, 1 yesterday, negative for a later day. */
export function freshStampDayGap(stamp: Stamp): number | null {
  const time = parseStamp(stamp);
  return time === null
    ? null
    : Math.round((dayNumber(new Date()) - dayNumber(new Date(time))) / DAY_MS);
}

/** When the first of these stamps stops being "just now", for a redraw at that moment. */
export function nextFreshStampChangeAt(stamps: readonly Stamp[]): number | null {
  const now = Date.now();
  const ends = stamps
    .map(parseStamp)
    .filter((time) => time !== null)
    .map((time) => time + JUST_NOW_MS)
    .filter((end) => end > now);
  return ends.length > 0 ? Math.min(...ends) : null;
}

function parseStamp(stamp: Stamp): number | null {
  const time = Date.parse(stamp ?? '');
  return Number.isNaN(time) ? null : time;
}

/** A local date on a time line without daylight saving, where every day is as long as the next. */
function dayNumber(date: Date): number {
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
}

function clockText(date: Date, locale: Stamp): string {
  return localeText(date, locale, { hour: '2-digit', minute: '2-digit' }) ?? plainClock(date);
}

export function monthDayText(date: Date, locale: Stamp): string {
  return localeText(date, locale, { month: 'short', day: 'numeric' }) ?? plainDay(date, locale);
}

export function dateTimeText(date: Date, locale: Stamp): string {
  const written = localeText(date, locale, {
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
  if (written) return written;
  const code = normalizeSupportedLocale(locale);
  const joint = code === 'vi' ? ' lúc ' : /^(zh|ja|ko)/.test(code) ? ' ' : ' at ';
  return `${plainDay(date, locale)}${joint}${plainClock(date)}`;
}

/**
 * Formatters are kept, because making one takes longer than drawing the row that asks for it. Each keeps the time zone
 * that it was made in.
 */
const writers = new Map<string, Intl.DateTimeFormat>();

/** The space between a time and its half of the day, which Korean puts first. No line may break there. */
const WITHIN_TIME = /(:\d\d)\s(?=\D)|(오전|오후|[AP]M)\s(?=\d)/g;

/**
 * The fields that a phone's JavaScript engine knows. It ignores `dateStyle` and `timeStyle`, so the time would be
 * missing.
 */
type DateFields = Pick<
  Intl.DateTimeFormatOptions,
  'weekday' | 'year' | 'month' | 'day' | 'hour' | 'minute'
>;

/** Null where the platform can't write dates: some builds lack the language data, or only pretend to have it. */
export function localeText(date: Date, locale: Stamp, fields: DateFields): string | null {
  try {
    const tag = dateFormatTag(locale);
    const key = [tag, date.getTimezoneOffset(), ...Object.entries(fields)].join(' ');
    const writer = writers.get(key) ?? new Intl.DateTimeFormat(tag, fields);
    writers.set(key, writer);
    const year = date.getFullYear();
    // Phones count Thai years from the Buddha, whatever calendar is asked for.
    const written = writer.format(date).replace(String(year + 543), String(year));
    const text = written.replace(WITHIN_TIME, '$1$2\u00a0');
    return text === '' || text.includes('not implemented') ? null : text;
  } catch {
    return null;
  }
}

export function plainClock(date: Date): string {
  const [hours, minutes] = [date.getHours(), date.getMinutes()];
  return `${String(hours).padStart(2, '0')}:${String(minutes).padStart(2, '0')}`;
}

export function plainDay(date: Date, locale: Stamp): string {
  const month = date.getMonth() + 1;
  const day = date.getDate();
  switch (normalizeSupportedLocale(locale)) {
    case 'zh':
    case 'zh-Hant':
    case 'ja':
      return `${month}月${day}日`;
    case 'ko':
      return `${month}월 ${day}일`;
    case 'vi':
      return `${day} thg ${month}`;
    default:
      return `${MONTHS[month - 1]} ${day}`;
  }
}
