/*
 * Holds the translations against the English texts, which are the model for shape, tokens, glyphs
 * and arguments. The tables of a language are gathered into one tree, and recursive walkers go
 * through it with a dotted path such as `home.hotBadge`, by which the lists of exceptions and the
 * failure messages name a text. The walkers return lists of what is wrong, so that one run shows
 * all misfits of a language and not just the first.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { en } from '@/kernel/i18n/english/shared/index';
import * as phone from '@/kernel/i18n/language-files';
import * as browser from '@/kernel/i18n/language-files.web';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import * as ENGLISH from './en';

type Texts = { readonly [key: string]: unknown };

// Every table of every language is checked here; a new one needs no test of its own.

const TRANSLATED = SUPPORTED_LOCALES.filter((code) => code !== 'en');
/**
 * English tables keep their texts under `english`, while a language's file exports them bare.
 * Unwrapped like this, both have the same shape and can be walked side by side.
 */
const english: Texts = {
  main: en,
  ...Object.fromEntries(Object.entries(ENGLISH).map(([name, table]) => [name, table.english])),
};

test('each file of English texts has its line in the list of them', () => {
  // Turns file names into export names: `checkin-store.ts` loses its last three characters and
  // becomes `checkinStore`. `shared` is left out because its texts are the table `main`.
  const names = readdirSync(join(__dirname, '../english'))
    .filter((file) => file !== 'shared')
    .map((file) =>
      file.slice(0, -3).replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase()),
    );
  expect(Object.keys(ENGLISH).sort()).toEqual(names.sort());
});

test.each(TRANSLATED)('%s shows its own texts, on a phone and in a browser', async (code) => {
  // The browser's `readLanguage` gives null until the whole language has been fetched, so this
  // must be awaited before the loop. The phone's needs no loading.
  await browser.loadAllTexts(code);
  for (const [name, table] of Object.entries(textsOf(code))) {
    for (const { readLanguage } of [phone, browser]) {
      expect(readLanguage(code, name)).toHaveProperty(name, table);
    }
  }
});

function textsOf(code: string): Texts {
  // File names are in lower case: `zh-Hant` is in `./zh-hant`.
  return require(`./${code.toLowerCase()}`);
}

const languages: [code: string, tables: Texts][] = [
  ['en', english],
  ...TRANSLATED.map((code): [string, Texts] => [code, textsOf(code)]),
];

test.each(languages)('%s fits the English texts', (_, tables) => {
  expect(misfits(tables, english)).toEqual([]);
});

const SAME_EVERYWHERE = [
  'common.appName',
  'shell.headerTitle',
  'shell.localeEn',
  'auth.usernamePlaceholder',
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
  ['shell.signInTitle', /Orvanta/],
  ['auth.otpPlaceholder', /6/],
  ['auth.needOtp', /6/],
  ['checkin.subtitle', /10/],
  ['checkin.checkInNow', /10/],
  ['checkin.tomorrowHint', /10/],
  ['checkin.ruleDaily', /10/],
  ['checkin.checkinCredits', /^[\u200e\u200f]*\+10/],
  ['checkin.ruleReset', /00:00/],
  ['voice.tooShort', /3/],
];

const HELD_BY_TRANSLATIONS: typeof HELD_BY_EVERY_TEXT = [
  ['settings.languageSystem', / \(System\)$/],
];

test.each(languages)('%s keeps names, numbers and glyphs', (code, tables) => {
  const texts = bySection(tables);
  for (const path of SAME_EVERYWHERE) {
    // A translation may leave a key out, and then there is nothing to compare. The path stands in
    // both pairs so that a failure names the text.
    const text = read(texts, path);
    if (text !== undefined) expect([path, text]).toEqual([path, read(bySection(english), path)]);
  }
  const patterns = code === 'en' ? [] : HELD_BY_TRANSLATIONS;
  for (const [path, pattern] of [...HELD_BY_EVERY_TEXT, ...patterns]) {
    const text = read(texts, path);
    if (text !== undefined) expect([path, text]).toEqual([path, expect.stringMatching(pattern)]);
  }
});

/** Where all texts are toasts. Elsewhere a toast's key ends in "Toast". */
const TOASTS =
  /^(checkinStore\.\w+$|(links|signIn|sparks\.pools|toast|ui\.(recentSearch|share))\.)|Toast$/;

test.each(languages)('%s: no toast is changed by the filter that all toasts pass', (_, tables) => {
  for (const [path, text] of strings(tables)) {
    if (TOASTS.test(path)) expect([path, sanitizeUserFacingText(text)]).toEqual([path, text]);
  }
});

/**
 * Texts that functions write are not among the result: a function is neither a string nor an
 * object, and yields nothing. Entries of a list get their index as key.
 */
function strings(value: unknown, path = ''): [path: string, text: string][] {
  if (typeof value === 'string') return [[path, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) =>
    strings(inner, path ? `${path}.${key}` : key),
  );
}

test('a month without a name shows its number', () => {
  // The argument check below leans on this: its samples are no months, yet each has to turn up in
  // the text as a number.
  const { monthFormat } = CHECKIN_STORE_TEXTS.english.checkin;
  expect(monthFormat(2026, 1)).toBe('January 2026');
  expect(monthFormat(2026, 13)).toBe('13 2026');
});

/** What some languages say in English on purpose. */
const MAY_BE_ENGLISH: readonly string[] = ['home.engineTitle'];

test.each(TRANSLATED)('%s leaves no sentence in English', (code) => {
  const own = sentences(textsOf(code));
  // A key that the language leaves out gives `undefined` here and doesn't count as English.
  const left = [...sentences(english)].filter(
    ([path, sentence]) => own.get(path) === sentence && !MAY_BE_ENGLISH.includes(path),
  );
  expect(left).toEqual([]);
});

/** The texts of three words or more, by their paths. Shorter ones may be the same in two languages. */
function sentences(value: unknown, path = '', found = new Map<string, string>()) {
  if (typeof value === 'string') {
    // Tokens, numbers and lone signs are no words. "Show {count} more" leaves two words and is
    // passed over; "Two new EPs" has three and is compared.
    const words = value
      .replace(/\{\w+\}/g, '')
      .split(/\s+/)
      .filter((word) => /^\p{P}*\p{L}[\p{L}’'-]*\p{P}*$/u.test(word));
    if (words.length >= 3) found.set(path, value);
  } else if (typeof value === 'function') {
    // `length` is the number of declared parameters, so a function of one argument gets 4111
    // alone.
    sentences(value(...SAMPLES.slice(0, value.length)), path, found);
  } else {
    for (const [key, inner] of Object.entries(value as Texts)) {
      sentences(inner, path ? `${path}.${key}` : key, found);
    }
  }
  return found;
}

/** Numbers that are no month and no plural of their own show where each argument went. */
const SAMPLES = [4111, 5222];

/** Some features keep their texts in groups. */
function bySection({ main, home, auth, settings, ...others }: Texts): Texts {
  const { assistant, checkinStore, voice } = others as { readonly [table: string]: Texts };
  // Brings the groups within `main`, `assistant`, `checkinStore` and `voice` up one level, so that
  // `voice.tooShort` means the group `voice` of the table `voice`. Where two tables have a group
  // of one name, the later one replaces it whole.
  return { ...(main as Texts), home, auth, settings, ...assistant, ...checkinStore, ...voice };
}

/**
 * Knows two levels, section and key. Whatever is missing comes back as `undefined`, which the
 * callers skip.
 */
function read(texts: Texts, path: string): unknown {
  const [section = '', key = ''] = path.split('.');
  return (texts[section] as Texts | undefined)?.[key];
}

/** Lists that may be of any length, since one entry is drawn by chance. */
const ANY_LENGTH = ['wonderPlay.sandbox.fish'];

function misfits(value: unknown, english: unknown, path = ''): string[] {
  if (kind(value) !== kind(english)) return [`${path}: ${kind(value)} for ${kind(english)}`];
  if (typeof value === 'string') return misfitsOfText(value, english as string, path);
  if (typeof value === 'function')
    return misfitsOfFunction(value as () => string, english as () => string, path);
  if (Array.isArray(value)) {
    // Lists are compared by length alone; their entries are not looked into.
    const fits = value.length === (english as unknown[]).length || ANY_LENGTH.includes(path);
    return fits ? [] : [`${path}: ${value.length} entries`];
  }
  // Walks the keys of the translation, not those of English. A key that English lacks is reported,
  // as "string for undefined"; one that the translation lacks is left to the types.
  return Object.entries(value as Texts).flatMap(([key, inner]) =>
    misfits(inner, (english as Texts)[key], path ? `${path}.${key}` : key),
  );
}

function kind(value: unknown): string {
  return Array.isArray(value) ? 'list' : typeof value;
}

function misfitsOfText(text: string, english: string, path: string): string[] {
  const found: string[] = [];
  // The first words of a sentence that the code ends may bring the blank that their language needs there.
  const whole = english.endsWith(' ') ? text.trimEnd() : text;
  // If English is "By " with a blank at its end, both "Von" and "Von " pass, but " Von" doesn't.
  if (!whole || whole !== whole.trim()) found.push(`${path}: empty, or with blanks around it`);
  // A screen fills the first token only.
  if (tokens(text).join() !== tokens(english).join()) found.push(`${path}: ${tokens(text)}`);
  // An emoji, perhaps with its variation selector, and the blank after it. The translation has to
  // begin with the very same characters, blank included.
  const glyph = /^\p{Extended_Pictographic}\uFE0F? /u.exec(english)?.[0];
  if (glyph && !text.startsWith(glyph)) found.push(`${path}: starts without ${glyph}`);
  return found;
}

function tokens(text: string): string[] {
  // Sorted, because word order differs between languages. Repeats are kept, so a token written
  // twice doesn't match one that English has once.
  return (text.match(/\{\w+\}/g) ?? []).sort();
}

function misfitsOfFunction(
  write: (...values: number[]) => string,
  english: (...values: number[]) => string,
  path: string,
): string[] {
  // With another number of parameters the samples would go to the wrong places, so nothing further
  // is compared.
  if (write.length !== english.length) return [`${path}: ${write.length} arguments`];
  const values = SAMPLES.slice(0, english.length);
  const text = write(...values);
  // The digits must stand together: 4111 written as "4,111" would count as lost.
  const lost = values.filter((value) => !text.includes(String(value)));
  return [
    ...lost.map((value) => `${path}: argument ${values.indexOf(value) + 1} is lost`),
    ...misfitsOfText(text, english(...values), path),
  ];
}
