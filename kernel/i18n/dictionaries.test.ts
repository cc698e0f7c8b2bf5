/*
 * Checks that readers get the very table of a language and not a copy, that a regional tag finds
 * its language, and that unknown or absent tags end in English.
 */
import { DATA_TYPE_LABELS_DICT, getHomeCopy, HOME_DICTS, TOP_UP_DICT } from './dictionaries';
import { EN_HOME } from './english/home';
import { home as PT_HOME } from './languages/pt';
import { resolveLocaleDict, resolveSliceCopy } from './locale-dict';
import { translate } from './translate';

test('a dictionary holds the tables themselves, and a tag finds its own', () => {
  expect(HOME_DICTS.pt).toBe(PT_HOME);
  expect(['pt-BR', 'xx', null].map(getHomeCopy)).toEqual([PT_HOME, EN_HOME, EN_HOME]);
  expect(resolveLocaleDict('pt-BR', HOME_DICTS, EN_HOME)).toBe(PT_HOME);
  // The record's own English goes before the fallback passed in, which is Portuguese here to tell
  // them apart.
  expect(resolveLocaleDict(null, HOME_DICTS, PT_HOME)).toBe(EN_HOME);
});

test('a text is there in every language', () => {
  expect(translate(TOP_UP_DICT, 'de-AT')).toBe('Aufladen ›');
  expect(translate(DATA_TYPE_LABELS_DICT.finance, 'en')).toBe(DATA_TYPE_LABELS_DICT.finance.en);
});

test('a table is taken whole, even when it lacks keys of the fallback', () => {
  const dicts: { en: { a?: string }; de: { a?: string } } = { en: { a: 'A' }, de: {} };
  // The German table is empty and still comes back as it is, so `a` is undefined and not filled
  // from the fallback.
  expect(resolveLocaleDict('de', dicts, { a: 'a' })).toBe(dicts.de);
  expect(resolveLocaleDict('ja', dicts, dicts.en)).toBe(dicts.en);
});

test('both Chinese locales take the Chinese form', () => {
  expect(['zh-TW', 'zh', 'ja', undefined].map((tag) => resolveSliceCopy(tag, 1, 2))).toEqual([
    2, 2, 1, 1,
  ]);
});
