/*
 * Checks which features a wish or an app's title calls up, first with hand-picked wishes and then
 * with the presets, tags and default prompt that the card offers in every supported language. A
 * translation whose words no longer match the feature table fails here.
 */
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate, translate } from '@/kernel/i18n/translate';
import { findFeatures } from './feature-table';
import { INSPIRATION_TAGS, PRESET_OPTIONS } from './refine-card/refine-presets';

const keysOf = (wish: string, title?: string) => findFeatures(wish, title).map(({ key }) => key);

// Words also match inside longer ones: "build" holds "ui", "quickly" holds "quick" and "detail"
// holds "ai". "csv" is compared as written, so "CSV" finds nothing. Results follow the table's
// order, not the wish's.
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
  const { addTag, appendTag, defaultPrompt } = textsIn(code, BUILTIN_PAGES_TEXTS).refine;
  const keys = (options: readonly string[]) => options.map((option) => keysOf(option).join());
  const wishes = PRESET_OPTIONS.map((option) => translate(option, code));
  expect(keys(wishes)).toEqual(['ai', 'chart', 'export', 'style']);

  const tags = INSPIRATION_TAGS.map((option) => translate(option, code));
  const added = tags.map((tag) => interpolate(addTag, { tag }));
  expect(keys(added)).toEqual(['ai', 'chart', 'export', 'style', 'holiday']);
  // Without a start value the first tag opens the text, and each further one is appended to it.
  const all = tags.reduce((trimmed, tag) => interpolate(appendTag, { trimmed, tag }));
  expect(keysOf(all)).toEqual(['holiday', 'chart', 'export', 'style', 'ai']);
  expect(keysOf(defaultPrompt)).toEqual(['style', 'ai']);
});
