import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { type LocaleText, translate } from '@/kernel/i18n/translate';
import { findFeatures } from './feature-table';
import { INSPIRATION_TAGS, PRESET_OPTIONS } from './refine-card/refine-presets';

const keysOf = (wish: string, title?: string) => findFeatures(wish, title).map(({ key }) => key);

test.each([
  ['Show a countdown in a chart', undefined, ['holiday', 'chart']],
  ['build it quickly', undefined, ['style', 'quick']],
  ['as CSV', undefined, []],
  ['as csv', undefined, ['export']],
  ['more detail', undefined, ['ai']],
  ['add a button', 'My HOLIDAYS', ['holiday']],
  ['更多配色', '国庆出行', ['holiday', 'style']],
  ['show the weather', 'Trip', []],
])('%p for an app called %p brings %j', (wish, title, keys) => {
  expect(keysOf(wish, title)).toEqual(keys);
});

test.each(SUPPORTED_LOCALES)('in %s, whatever is offered brings its own feature', (code) => {
  const keys = (options: readonly LocaleText[]) =>
    options.map((option) => keysOf(translate(option, code)).join());
  expect(keys(PRESET_OPTIONS)).toEqual(['ai', 'chart', 'export', 'style']);
  expect(keys(INSPIRATION_TAGS)).toEqual(['ai', 'chart', 'export', 'style', 'holiday']);
  expect(keysOf(textsIn(code, BUILTIN_PAGES_TEXTS).refine.defaultPrompt)).toEqual(['style', 'ai']);
});
