import { en } from './english/shared/index';
import { type LocaleText, t, type translate } from './translate';

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: 'fr' }] }));
jest.mock('./language-files', () => ({
  readLanguage: (code: string) => ({
    main: { common: code === 'de' ? { retry: 'Nochmal' } : { retry: 'Réessayer' } },
  }),
}));

const more: LocaleText = { en: 'Show {count} more', de: '', zh: '再显示 {count} 个' };
const brazilian = { en: 'Bus', pt: 'Autocarro', 'pt-BR': 'Ônibus' };

test.each<[string, Parameters<typeof translate>, string]>([
  ['a key in the active locale', ['common.retry'], 'Réessayer'],
  ['a key in a given locale', ['common.retry', 'de'], 'Nochmal'],
  ['a key that the locale lacks', ['common.cancel', 'de'], en.common.cancel],
  ['an empty locale', ['common.retry', ''], en.common.retry],
  ['a key that no tree holds', ['common.nothing', 'de'], 'common.nothing'],
  ['its fallback', ['common.nothing', 'de', null, 'Nothing'], 'Nothing'],
  ['a section', ['common', 'de'], 'common'],
  ['a name of the language itself', ['constructor.name', 'de'], 'constructor.name'],
  ['a text with an empty entry', [more, 'de'], ''],
  ['Traditional Chinese without an entry', [more, 'zh-TW'], 'Show {count} more'],
  ['an entry under the tag as asked', [brazilian, 'pt-BR'], 'Ônibus'],
  ['a text without any entry', [{}, 'de', null, 'Nothing'], 'Nothing'],
  ['nothing at all', [null], ''],
  ['parameters in the active locale', [more, { count: 3 }], 'Show 3 more'],
  ['parameters and a locale', [more, { count: 3 }, 'zh'], '再显示 3 个'],
  [
    'parameters that the text does not name',
    [more, { toString: 'x', other: 1 }],
    'Show {count} more',
  ],
  ['signs that a replacement would read', [more, { count: '$& {count}' }], 'Show $& {count} more'],
])('%s', (_, args, text) => {
  expect(t(...args)).toBe(text);
});
