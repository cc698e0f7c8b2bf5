/*
 * Checks how language tags, device settings and the user's choice become one of the supported
 * codes. The device is played by a mocked `getLocales`, which the tests set before they ask; the
 * active locale is state of its module and outlasts a test.
 */
import { getLocales } from 'expo-localization';
import { activeLocale, setActiveLocale } from './active-locale';
import { detectLocale, resolveLocaleChoice } from './device-locales';
import { getLocaleMeta, normalizeSupportedLocale, toBaseLocale } from './locale';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

/**
 * The plain `jest.Mock` type lets the tests return rows with just the fields that matter.
 */
const deviceLocales = jest.mocked(getLocales) as jest.Mock;

// Region and script are told by hyphens: `zh-TW` is Traditional, but `zh_TW` falls to plain `zh`.
test.each([
  [undefined, 'en'],
  ['', 'en'],
  [' ZH-TW ', 'zh-Hant'],
  ['zh-Hant-HK', 'zh-Hant'],
  ['zh-HK', 'zh-Hant'],
  ['zh_TW', 'zh'],
  ['zh-Hans-CN', 'zh'],
  ['nb-NO', 'no'],
  ['nn', 'no'],
  ['pt-BR', 'pt'],
  ['es_419', 'es'],
  ['DE', 'de'],
  ['en-GB', 'en'],
  ['fil-PH', 'en'],
  ['in-ID', 'en'],
])('the tag %p is shown in %s', (tag, code) => {
  expect(normalizeSupportedLocale(tag)).toBe(code);
});

// The first row alone decides: Ukrainian isn't supported, and the German after it isn't tried. The
// old code `in` is saved by its tag `id-ID`.
test.each([
  [[{ languageCode: 'zh', languageScriptCode: 'Hant' }], 'zh-Hant'],
  [[{ languageCode: 'zh', languageTag: 'zh-TW', languageScriptCode: null }], 'zh-Hant'],
  [[{ languageCode: 'zh', languageTag: 'zh-CN' }], 'zh'],
  [[{ languageCode: 'nb' }], 'no'],
  [[{ languageCode: 'pt', languageTag: 'pt-BR' }], 'pt'],
  [[{ languageCode: 'in', languageTag: 'id-ID' }], 'id'],
  [[{ languageCode: 'uk' }, { languageCode: 'de' }], 'en'],
  [[], 'en'],
])('a device with %j speaks %s', (locales, code) => {
  deviceLocales.mockReturnValue(locales);
  expect(detectLocale()).toBe(code);
});

test('a device that fails to tell its language speaks English', () => {
  deviceLocales.mockImplementation(() => {
    throw new Error('no module');
  });
  expect(detectLocale()).toBe('en');
});

test('a choice of "system" follows the device, any other holds', () => {
  deviceLocales.mockReturnValue([{ languageCode: 'fr' }]);
  expect([null, 'system' as const, 'de' as const].map(resolveLocaleChoice)).toEqual([
    'fr',
    'fr',
    'de',
  ]);
});

test('the active locale follows the device until a supported code is set', () => {
  deviceLocales.mockReturnValue([{ languageCode: 'fr' }]);
  expect(activeLocale()).toBe('fr');
  // Codes must match exactly. This one is ignored, so the answer still follows the device, which
  // is asked anew and now says `it`.
  setActiveLocale('zh-hant');
  deviceLocales.mockReturnValue([{ languageCode: 'it' }]);
  expect(activeLocale()).toBe('it');
  setActiveLocale('zh-Hant');
  expect(activeLocale()).toBe('zh-Hant');
  // Not normalised to `pt` but ignored, and the earlier choice stays.
  setActiveLocale('pt-BR');
  expect(activeLocale()).toBe('zh-Hant');
});

test('codes that are written otherwise get the English row, and both Chinese codes the Chinese base', () => {
  expect(getLocaleMeta('ar').dir).toBe('rtl');
  expect(getLocaleMeta('zh-hant').code).toBe('en');
  expect(['zh-Hant', 'ja'].map(toBaseLocale)).toEqual(['zh', 'en']);
});
