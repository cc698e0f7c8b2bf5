/*
 * Checks capability names across languages and the scene clause of the storyboard prompt.
 */
import { resolveCapabilityLabel } from './capability-labels';
import { resolveStoryboardSystemPrompt } from './capability-texts';

// The last row is an id that every object inherits: only own keys may count as names.
test.each([
  ['ai.vision.analyze', undefined, undefined, 'de', 'Bilder mit KI beschreiben'],
  ['system.camera.pick', undefined, undefined, 'zh-TW', '拍照'],
  ['own.thing', '東西', undefined, 'en', '東西'],
  ['own.thing', undefined, 'Thing', 'zh', 'Thing'],
  ['toString', undefined, undefined, 'zh', 'toString'],
])('%s (%s, %s) in %s is called %s', (id, label, labelEn, locale, name) => {
  expect(resolveCapabilityLabel(id, label, labelEn, locale)).toBe(name);
});

test('a storyboard has as many scenes as asked for, or as it likes', () => {
  expect(resolveStoryboardSystemPrompt(4, 'de')).toContain(', please generate exactly 4 scenes.');
  // German takes the English prompt; no clause and no unfilled brace may be left in it.
  expect(resolveStoryboardSystemPrompt(0, 'de')).not.toMatch(/scenes|[{}]/);
  expect(resolveStoryboardSystemPrompt(3, 'ja')).toContain('ちょうど 3 個');
});
