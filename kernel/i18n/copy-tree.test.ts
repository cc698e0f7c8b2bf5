import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './copy/en/index';
import { AUTH_MODULE_DICTS, HOME_DICTS, MAIN_DICTS } from './copy-loaders';
import { getCopy, mergeWithFallback } from './copy-tree';
import { SUPPORTED_LOCALES } from './locale';

test('every tag that is no other language of ours gives the English dictionary itself', () => {
  for (const tag of [undefined, '', 'en', 'EN-us', 'xx']) expect(getCopy(tag)).toBe(en);
});

test('a tree is built once for each language', () => {
  expect(getCopy('zh-TW')).toBe(getCopy('zh-Hant'));
  expect(getCopy('de')).not.toBe(en);
});

test.each([
  ['copy', MAIN_DICTS],
  ['modules/home', HOME_DICTS],
  ['modules/auth', AUTH_MODULE_DICTS],
])('each language with a dictionary in %s shows that one', (folder, dicts) => {
  for (const code of SUPPORTED_LOCALES.filter((locale) => locale !== 'en')) {
    const file = join(__dirname, folder, code.toLowerCase());
    const written = existsSync(`${file}.ts`) || existsSync(join(file, 'index.ts'));
    const tables = written ? Object.values(require(file) as object) : [undefined];
    expect([code, tables.includes(dicts[code])]).toEqual([code, true]);
  }
});

test('texts, functions and lists are replaced whole, records key by key, and English stays as it was', () => {
  const before = { ...en.common };
  const streakDays = () => 'Tage';
  const merged = mergeWithFallback({
    common: { retry: 'Nochmal', back: undefined, own: 'x' },
    checkin: { weekDays: ['So'], streakDays },
  });
  expect(merged.common).toEqual({ ...en.common, retry: 'Nochmal', own: 'x' });
  expect(merged.checkin.weekDays).toEqual(['So']);
  expect(merged.checkin.streakDays).toBe(streakDays);
  expect(merged.shell).toBe(en.shell);
  expect(en.common).toEqual(before);
  expect(mergeWithFallback(null)).toBe(en);
});
