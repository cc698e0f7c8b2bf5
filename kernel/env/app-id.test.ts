/*
 * Pins down which texts count as app ids, how they are read from parameters and links, and which
 * run page address they lead to.
 */
import {
  buildCleanRunUrl,
  isCatalogAppId,
  isPublicAppId,
  parseAppIdFromHref,
  parsePublicAppId,
} from './app-id';

// After "app_" come 1 to 124 characters, while "shelf." ids have no such limit. A placeholder word
// counts only right behind four characters and as a whole word, so "app_seedling" and
// "daraz_seed_1" pass.
test.each([
  ['demo.kernel', true],
  ['app_a', true],
  ['app_', false],
  [`app_${'a'.repeat(124)}`, true],
  [`app_${'a'.repeat(125)}`, false],
  [`shelf.${'a-b.'.repeat(50)}c`, true],
  ['App_a', false],
  ['job_a-b', false],
  ['demo.a..b', false],
  ['app_Mock', false],
  ['job_seed_1', false],
  ['app_seedling', true],
  ['daraz_seed_1', true],
  [' app_a', false],
  ['app_a\n', false],
  ['app_mock-up', false],
  ['app_a/b', false],
])('%j is a public id: %s', (text, expected) => {
  expect(isPublicAppId(text)).toBe(expected);
});

test.each([
  [' app_a ', { ok: true, appId: 'app_a' }],
  [undefined, { ok: false, reason: 'missing' }],
  ['  ', { ok: false, reason: 'missing' }],
  [['app_a'], { ok: false, reason: 'multiple' }],
  ['settings', { ok: false, reason: 'invalid' }],
])('the parameter %j', (value, expected) => {
  expect(parsePublicAppId(value)).toEqual(expected);
});

// The id ends at a slash, question mark or hash. Escapes are not decoded, so "app%5Fa" is no id.
test.each([
  ['revididavu://run/app_a?from=x', 'app_a'],
  ['revididavu:open/app/app_a#top', 'app_a'],
  ['REVIDIDAVU://pay/run/app_a/more', 'app_a'],
  [' revididavu:app_a', 'app_a'],
  ['revididavu://settings', null],
  ['revididavu://', null],
  ['revididavu://run/app%5Fa', null],
  ['https://run/app_a', null],
])('the link %s names %s', (href, expected) => {
  expect(parseAppIdFromHref(href)).toBe(expected);
});

test('the demo runs inside the app, a catalog app on the run host', () => {
  expect(isCatalogAppId('demo.kernel')).toBe(false);
  expect(buildCleanRunUrl('https://run.example', 'demo.kernel')).toBeNull();
  // Gains https, loses query and hash, and its path "//x//" shrinks to "/x" before the run part is
  // added.
  expect(buildCleanRunUrl('run.example//x//?a=1#b', 'app_a')).toBe(
    'https://run.example/x/run/app_a',
  );
  expect(buildCleanRunUrl('http://', 'app_a')).toBeNull();
});
