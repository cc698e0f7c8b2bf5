/*
 * Checks the system prompt against the parser of replies, and the kit's copy tree against the
 * app's translations, using the real texts.
 */
import { parseImPayload } from '@/kernel/assistant/im/parse-im-payload';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';
import { toAssistantCopy } from './copy-tree';
import { BLOCKS_EXAMPLE, chatSystemPrompt } from './system-prompt';

test('the model is taught the blocks that the app reads', () => {
  // Both ids written `app_…` become `app_a` before the example is parsed.
  const types = parseImPayload(BLOCKS_EXAMPLE.replaceAll('app_…', 'app_a')).map(({ type }) => type);
  expect(types).toEqual(['text', 'options', 'card', 'miniapp', 'progress', 'confirm']);
  // A locale without texts of its own, `xx`, must give the English prompt.
  expect(chatSystemPrompt('xx', 'swarm')).toBe(chatSystemPrompt('en', 'swarm'));
  expect(chatSystemPrompt('de', 'chat')).toMatch(/^Du bist .* \{"blocks":/);
});

test("the kit speaks the app's language", () => {
  // Texts and locale are built from one argument because `toAssistantCopy` does not check that
  // they match.
  const copyIn = (locale: string) =>
    toAssistantCopy({ ...textsIn(locale), ...textsIn(locale, ASSISTANT_TEXTS) }, locale);
  const { assistant, common } = copyIn('ja');
  expect([assistant.title, assistant.railLabel]).toEqual(['AI アシスタント', 'チャットとツール']);
  expect(common.retry).toBe(textsIn('ja').common.retry);
  // What the app has no words for.
  expect(copyIn('zh-Hant').assistant.modelMenu).toMatch(/\p{Script=Han}/u);
});
