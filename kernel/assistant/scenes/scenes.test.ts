/*
 * Tests how a scene is guessed from words, and how its texts are found by id and language.
 */
import { AI_SCENE_CATALOG, getSceneMeta } from '@/kernel/assistant/prompts/scene-catalog';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { getLocalizedSceneMeta, resolveSceneMetaI18n } from './localized-scene';
import { matchSceneFromIntent } from './match-scene';

// The active language is shared, so German must not stay on for later tests.
afterEach(() => setActiveLocale('en'));

// The order of the word lists decides, not that of the text: "a reason to decode it" holds
// "reason" first, but "code" is listed before it.
test.each([
  ['a reason to decode it', 'code'],
  ['Analyse this VIDEO image', 'video-gen'],
  ['An IMAGE', 'vision'],
  ['写一篇文章，再写小说', 'article'],
  ['hello', 'chat'],
  ['', 'chat'],
])('%j is work for "%s"', (text, scene) => {
  expect(matchSceneFromIntent(text)).toBe(scene);
});

test('a scene has its texts in each language, in English when none is named', () => {
  setActiveLocale('de');
  expect(getLocalizedSceneMeta('code').name).toBe('Code Engineering');
  expect(getLocalizedSceneMeta('code', 'zh')).toMatchObject({
    name: '代码编程',
    badge: '全栈专家',
  });
  expect(resolveSceneMetaI18n('code').name).toBe('Programmieren');
  expect(getSceneMeta('code')).toMatchObject({ name: '代码编程', recommendedModel: 'code' });
  expect(AI_SCENE_CATALOG.map(({ scene }) => scene)).toHaveLength(12);
});

// Every plain object inherits "constructor", so a lookup without Object.hasOwn would find
// something.
test.each(['assistant', 'constructor'])('"%s", which is no scene, is served as a chat', (scene) => {
  expect(getSceneMeta(scene)).toMatchObject({ scene, recommendedModel: 'chat' });
  expect(resolveSceneMetaI18n(scene, 'de')).toEqual({});
  expect(getLocalizedSceneMeta(scene, 'de').name).toBe('Smart Assistant');
});
