/*
 * Holds every dictionary it loads against the English texts. The files are found by reading the
 * folders, and home and auth tables are placed under their section so that one walk and one kind
 * of path serve them all. The first check compares shape, tokens and glyphs and collects all
 * misfits of a dictionary; the second compares chosen texts by path.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './en/index';

type Texts = { readonly [key: string]: unknown };

const modules = join(__dirname, '../modules');
const dictionaries: [name: string, texts: Texts][] = [
  ['en', en],
  ...load(__dirname, (dictionary) => dictionary),
  ...load(join(modules, 'home'), (home) => ({ home })),
  ...load(join(modules, 'auth'), (auth) => ({ auth })),
];

// The misfits come as a list of paths, so one run names them all.
test.each(dictionaries)('%s fits the English texts', (_, texts) => {
  expect(misfits(texts, en)).toEqual([]);
});

const SAME_EVERYWHERE = [
  'common.appName',
  'shell.headerTitle',
  'shell.localeEn',
  'auth.usernamePlaceholder',
  'home.greetingName',
  'home.hotBadge',
  'home.workNocturneMeta',
  'home.workCatMeta',
  'home.workComicMeta',
  'home.workFitMeta',
  'home.workDramaMeta',
  'home.workDeckMeta',
  'home.workMindMeta',
  'home.workNovelMeta',
];

// What other parts of the app rely on: rewards, limits and the words that a lost user can still read.
const HELD_BY_EVERY_TEXT: [path: string, pattern: RegExp][] = [
  ['assistant.notifTwoTitle', /Orvanta/],
  ['auth.title', /Orvanta/],
  ['auth.otpPlaceholder', /6/],
  ['auth.needOtp', /6/],
  ['checkin.subtitle', /10/],
  ['checkin.checkInNow', /10/],
  ['checkin.tomorrowHint', /10/],
  ['checkin.ruleDaily', /10/],
  ['checkin.checkinCredits', /^\+10/],
  ['checkin.ruleReset', /00:00/],
  ['voice.tooShort', /3/],
];

/**
 * Asked of translations only; English is exempt below.
 */
const HELD_BY_TRANSLATIONS: typeof HELD_BY_EVERY_TEXT = [
  ['settings.language', / \(Language\)$/],
  ['settings.languageSystem', / \(System\)$/],
];

test.each(dictionaries)('%s keeps names, numbers and glyphs', (_, texts) => {
  for (const path of SAME_EVERYWHERE) {
    // A dictionary may leave a text out, as English then shows; only what is there is checked.
    const text = read(texts, path);
    // The path is compared along with the text so that a failure names it.
    if (text !== undefined) expect([path, text]).toEqual([path, read(en, path)]);
  }
  const patterns = texts === en ? [] : HELD_BY_TRANSLATIONS;
  for (const [path, pattern] of [...HELD_BY_EVERY_TEXT, ...patterns]) {
    const text = read(texts, path);
    if (text !== undefined) expect([path, text]).toEqual([path, expect.stringMatching(pattern)]);
  }
});

// Months count from 1 here, unlike those of a Date.
test('a month without a name shows its number', () => {
  expect(en.checkin.monthFormat(2026, 1)).toBe('January 2026');
  expect(en.checkin.monthFormat(2026, 13)).toBe('13 2026');
});

/** Each dictionary is the one export of its file. */
function load(folder: string, place: (texts: Texts) => Texts): [string, Texts][] {
  // The pattern allows no second dot, which keeps this test out, and folders fail it for want of
  // the ending.
  return readdirSync(folder)
    .filter((file) => /^[a-z-]+\.ts$/.test(file) && file !== 'index.ts')
    .flatMap((file) =>
      Object.entries(require(join(folder, file)) as Record<string, Texts>).map(
        ([name, texts]): [string, Texts] => [name, place(texts)],
      ),
    );
}

function read(texts: Texts, path: string): unknown {
  // Reads two levels only, section and key.
  const [section = '', key = ''] = path.split('.');
  return (texts[section] as Texts | undefined)?.[key];
}

function misfits(value: unknown, english: unknown, path = ''): string[] {
  // Also catches a key that English does not have: its kind there is "undefined".
  if (kind(value) !== kind(english)) return [`${path}: ${kind(value)} for ${kind(english)}`];
  if (typeof value === 'string') return misfitsOfText(value, english as string, path);
  if (typeof value === 'function')
    return misfitsOfFunction(value as () => string, english as () => string, path);
  if (Array.isArray(value)) {
    return value.length === (english as unknown[]).length
      ? []
      : [`${path}: ${value.length} entries`];
  }
  // Walks the keys of the translation, not those of English, so an omitted text is no misfit.
  return Object.entries(value as Texts).flatMap(([key, inner]) =>
    misfits(inner, (english as Texts)[key], path ? `${path}.${key}` : key),
  );
}

function kind(value: unknown): string {
  return Array.isArray(value) ? 'list' : typeof value;
}

function misfitsOfText(text: string, english: string, path: string): string[] {
  const found: string[] = [];
  // Blanks at the ends count as a fault even where the words are right.
  if (!text || text !== text.trim()) found.push(`${path}: empty, or with blanks around it`);
  // A screen fills the first token only.
  if (tokens(text).join() !== tokens(english).join()) found.push(`${path}: ${tokens(text)}`);
  // Matches a leading pictograph together with the space after it, so a translation must keep
  // both.
  const glyph = /^\p{Extended_Pictographic}\uFE0F? /u.exec(english)?.[0];
  if (glyph && !text.startsWith(glyph)) found.push(`${path}: starts without ${glyph}`);
  return found;
}

function tokens(text: string): string[] {
  // Sorted, because languages may order their tokens differently. Repeats stay in: a token used
  // twice must be used twice in both.
  return (text.match(/\{\w+\}/g) ?? []).sort();
}

/** Numbers that are no month and no plural of their own show where each argument went. */
function misfitsOfFunction(
  write: (...values: number[]) => string,
  english: (...values: number[]) => string,
  path: string,
): string[] {
  if (write.length !== english.length) return [`${path}: ${write.length} arguments`];
  // As many values as English takes, two at most. The month text gets year 4111 and month 5222 and
  // should write "5222 4111".
  const values = [4111, 5222].slice(0, english.length);
  const text = write(...values);
  // Looks for the bare digits; a text that groups them as "4,111" counts as having lost the
  // argument.
  const lost = values.filter((value) => !text.includes(String(value)));
  return [
    ...lost.map((value) => `${path}: argument ${values.indexOf(value) + 1} is lost`),
    ...misfitsOfText(text, english(...values), path),
  ];
}
