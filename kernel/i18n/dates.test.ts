import { formatClock, formatClockDuration, formatStamp, formatWhole } from './clock-format';
import { formatDate, formatTodayLabel } from './day-label';
import {
  formatFreshStamp,
  freshStampDayGap,
  isJustNow,
  nextFreshStampChangeAt,
} from './fresh-stamp';
import { formatNoteCreatedAt } from './note-stamp';

type Fields = Intl.DateTimeFormatOptions;

const labels = { now: 'Now', yesterday: 'Yesterday' };
/**
 * The extra label switches the form: with `today` a stamp carries its day and its clock time,
 * without it only one of the two.
 */
const withToday = { ...labels, today: 'Today' };
/**
 * Months count from 1 here, unlike in Date: at(2026, 3, 10, 12, 0) is noon on 10 March.
 */
const at = (...parts: [number, number, number, number, number, number?]) =>
  new Date(parts[0], parts[1] - 1, parts[2], parts[3], parts[4], parts[5] ?? 0);

/**
 * Freezes Date as well as the timers, so it has to run before a stamp is written or Date.now() is
 * read.
 */
function seenAt(now: Date) {
  jest.useFakeTimers({ now });
}

// Now is 12:00:00, so 11:58:01 is 119 seconds back and still just now, while 11:58:00 is 120 back
// and shows its time. A minute ahead already counts as a time.
test.each([
  ['just now', at(2026, 3, 10, 11, 58, 1), 'Now', 'Now'],
  ['two minutes ago', at(2026, 3, 10, 11, 58, 0), '11:58', 'Today 11:58'],
  ['in a minute', at(2026, 3, 10, 12, 1), '12:01', 'Today 12:01'],
  ['this morning', at(2026, 3, 10, 9, 5), '09:05', 'Today 09:05'],
  ['yesterday', at(2026, 3, 9, 23, 50), 'Yesterday', 'Yesterday 23:50'],
  ['last year', at(2025, 12, 24, 8, 5), '24. Dez.', '24. Dez., 08:05'],
])('a fresh stamp of %s', (_, time, short, long) => {
  seenAt(at(2026, 3, 10, 12, 0));
  expect(formatFreshStamp(time.toISOString(), 'de', labels)).toBe(short);
  expect(formatFreshStamp(time.toISOString(), 'de', withToday)).toBe(long);
});

test('just now reaches over midnight, and the day gap counts calendar days', () => {
  seenAt(at(2026, 3, 10, 0, 0, 10));
  const late = at(2026, 3, 9, 23, 59, 30).toISOString();
  // Only 40 seconds lie between the two, so "Now" wins over "Yesterday" although the date has
  // changed.
  expect(formatFreshStamp(late, 'en', labels)).toBe('Now');
  expect(freshStampDayGap(late)).toBe(1);
  // Less than 24 hours ahead, yet a whole day by the calendar, and negative because it is still to
  // come.
  expect(freshStampDayGap(at(2026, 3, 11, 0, 0).toISOString())).toBe(-1);
});

test('what can be read as no time has no stamp', () => {
  for (const stamp of [undefined, '', 'soon']) {
    expect(formatFreshStamp(stamp, 'en', labels)).toBeNull();
    expect(isJustNow(stamp)).toBe(false);
  }
});

test('the next change is the end of the oldest stamp that is still just now', () => {
  seenAt(at(2026, 3, 10, 12, 0));
  const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();
  // The stamp of 90 seconds reaches the limit of 120 in 30 seconds. The one of 30 has 90 left, and
  // the one of 500 is long past it.
  expect(nextFreshStampChangeAt([ago(30), ago(90), ago(500), null])).toBe(Date.now() + 30_000);
  expect(nextFreshStampChangeAt([ago(120), 'soon'])).toBeNull();
});

test.each([
  ['ko', '3월 7일', '3월 7일 08:05'],
  ['zh-Hant', '3月7日', '3月7日 08:05'],
  ['vi', '7 thg 3', '7 thg 3 lúc 08:05'],
  ['fr', 'Mar 7', 'Mar 7 at 08:05'],
])('a phone without language data writes dates for %s by hand', (locale, short, long) => {
  seenAt(at(2026, 3, 10, 12, 0));
  const format = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new Error('no data');
  });
  const stamp = at(2026, 3, 7, 8, 5).toISOString();
  const written = [labels, withToday].map((texts) => formatFreshStamp(stamp, locale, texts));
  format.mockRestore();
  expect(written).toEqual([short, long]);
});

test.each([
  ['zh', '2026年3月7日 10:05'],
  ['zh-Hant', '2026年3月7日 上午10:05'],
  ['ar', '7 مارس 2026، 10:05\u00a0ص'],
  ['th', '7 มี.ค. 2026 10:05'],
] as const)(
  'a phone, which misreads some tags, writes dates for %s like a browser',
  (locale, text) => {
    // Kept before the spy is set, or `phone` would end up calling itself.
    const write = Intl.DateTimeFormat;
    const misread = (tag: string) =>
      tag
        .replace(/^ar-SA.*/, 'ar-SA-u-ca-islamic-umalqura')
        .replace(/^zh-..$/, 'en')
        .replace('-u-ca-gregory', '');
    // A phone's engine ignores `dateStyle` and `timeStyle`, too.
    const phone = (tag: string, { dateStyle, timeStyle, ...fields }: Fields) =>
      write(misread(tag), fields);
    const spy = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(phone as typeof write);
    expect(formatWhole(at(2026, 3, 7, 10, 5).toISOString(), locale, '')).toBe(text);
    spy.mockRestore();
  },
);

test('clock times and stamps follow the language, Arabic ones in the Gregorian calendar', () => {
  const time = at(2026, 3, 7, 8, 5);
  expect(formatClock(time, 'de')).toMatch(/^0?8:05$/);
  // No line may break before the half of the day, wherever the language puts it.
  expect(formatClock(time, 'en')).toBe('8:05\u00a0AM');
  expect(formatClock(time, 'ko')).toMatch(/^\S+\u00a08:05$/);
  expect(formatStamp(time.toISOString(), 'tr')).toMatch(/ 08:05$/);
  expect(formatStamp(time.toISOString(), 'ar')).toContain('مارس');
  expect(formatStamp('', 'de')).toBe('');
  expect(formatStamp('soon', 'de', '–')).toBe('–');
});

// Parts of a second are dropped, not rounded, and minutes run on past an hour: 6000 seconds are
// 100 minutes.
test.each([
  [-3, '00:00'],
  [Number.NaN, '00:00'],
  [59.9, '00:59'],
  [61, '01:01'],
  [6000, '100:00'],
])('a recording of %p seconds lasts %s', (seconds, text) => {
  expect(formatClockDuration(seconds)).toBe(text);
});

const made = at(2026, 1, 5, 9, 3);
// A count in seconds, about 1.77 billion, and one in milliseconds must give the same minute. A day
// alone has to show local midnight, though Date reads such a text as UTC.
test.each([
  ['milliseconds', made.getTime(), '2026-01-05 09:03'],
  ['seconds', made.getTime() / 1000, '2026-01-05 09:03'],
  ['seconds as text', ` ${made.getTime() / 1000} `, '2026-01-05 09:03'],
  ['an ISO text', made.toISOString(), '2026-01-05 09:03'],
  ['a day alone', '2026-01-05', '2026-01-05 00:00'],
  ['a text that is no time', ' last week ', ' last week '],
  ['a blank', '  ', ''],
  ['zero', 0, ''],
  ['nothing', null, ''],
  ['no number', Number.POSITIVE_INFINITY, ''],
  ['an object', {}, ''],
])('the time of making, from %s', (_, value, stamp) => {
  expect(formatNoteCreatedAt(value)).toBe(stamp);
});

test.each([
  ['zh', '9月6日周日', '2026/9/6'],
  ['zh-Hant', '9月6日週日', '2026/9/6'],
  ['en', 'Sun, Sep 6', '9/6/2026'],
  ['', 'Sun, Sep 6', '9/6/2026'],
  ['no', 'søn. 6. sep.', '6.9.2026'],
])('in %j a Sunday is %j', (locale, label, numbers) => {
  // Date counts months from 0, so 8 is September. This Sunday has getDay() 0, which takes the
  // first sign of WEEKDAYS.
  const day = new Date(2026, 8, 6);
  expect([formatTodayLabel(day, locale), formatDate(day, locale)]).toEqual([label, numbers]);
});
