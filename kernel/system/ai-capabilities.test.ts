/*
 * Calls the `system.ai` capabilities the way a page does and checks both ends: what the page gets
 * back, and what went to the server. A test first sets the server's answer for a path, then asks
 * through `call`, and reads the latest request with `sent`. The overlay, the assistant's context
 * and the tool registry are looked at directly, since those calls leave their result there.
 */
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { currentAssistantContext } from '@/kernel/surfaces/overlay/assistant-context';
import { currentOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { listAppTools } from './capability-registry';

const page = openPage('app_a');
const call = (id: string, payload?: object) => page.ask(`system.ai.${id}`, payload);
const sent = () => server.received.at(-1)?.body;

const IMAGE = '/public/v1/ai/generate/visual';
/**
 * The task id "a/b" has to arrive encoded, or its slash would split the path in two.
 */
const VIDEO_JOB = '/public/v1/ai/jobs/a%2Fb';
const MUSIC = '/public/v1/ai/generate/music';
const CODE = '/public/v1/ai/generate/code';
const CHAT = '/v1/chat/completions';

// The last column is only the part of the result that matters. It is spread over `ok: true`, so a
// row that expects a refusal overrides that with its own `ok: false`.
test.each([
  ['image.generate', IMAGE, { artifact: { media_url: 'u' }, url: 'v' }, { url: 'u', base64: '' }],
  ['image.generate', IMAGE, { b64_json: 'x' }, { url: '', base64: 'x', model: 'pool/image-gen' }],
  ['image.generate', IMAGE, { model: 'm' }, { ok: false, reason: 'empty_image_response' }],
  ['video.query', VIDEO_JOB, { status: 'completed' }, { status: 'completed', progress: 100 }],
  ['video.query', VIDEO_JOB, { progress: 42 }, { status: 'processing', progress: 42 }],
  ['video.query', VIDEO_JOB, {}, { progress: 0 }],
  ['music.synthesize', MUSIC, { audio_url: 'a' }, { audioUrl: 'a', format: 'mp3' }],
  ['music.synthesize', MUSIC, {}, { ok: false, reason: 'empty_audio_response' }],
  [
    'code.darazMicroapp',
    CODE,
    { job_id: 'j' },
    { html: '', appId: 'j', title: 'A list of things' },
  ],
])('%s answered by %s with %j', async (id, path, answer, result) => {
  server.answer(path, answer);
  // One payload serves all rows, as each capability reads its own field. The requirement is cut to
  // 16 characters for a missing title, which leaves "A list of things".
  const payload = { prompt: 'A cat', requirement: 'A list of things to buy', taskId: 'a/b' };
  expect(await call(id, payload)).toMatchObject({ ok: true, ...result });
});

test('what the page leaves out or gives wrongly takes its default', async () => {
  server.answer(MUSIC, { url: 'a' });
  // The duration is text, not a number, so it counts as absent and 30 is sent.
  await call('music.synthesize', { prompt: 'Sea', duration: '60' });
  expect(sent()).toEqual({ prompt: 'Sea', genre: 'lofi', duration: 30, instrumental: false });
  server.answer(CODE, {});
  await call('code.darazMicroapp', { requirement: 'Tips', needDatabase: false });
  expect(sent()).toMatchObject({ need_database: false, theme_color: 'emerald', user_id: 'ana' });
});

test('a refusal tells its reason, or which step failed', async () => {
  expect(await call('image.generate', { prompt: ' ' })).toEqual({
    ok: false,
    reason: 'prompt_required',
  });
  // A blank prompt is refused before anything is sent.
  expect(server.received).toEqual([]);
  // Without an error text in the answer the capability's own failure code is the reason; with one,
  // as below, that text takes its place.
  server.answer(IMAGE, {}, 500);
  const failed = { ok: false, reason: 'image_generation_failed' };
  expect(await call('image.generate', { prompt: 'A cat' })).toEqual(failed);
  server.answer(IMAGE, { error: 'Too busy' }, 500);
  expect(await call('image.generate', { prompt: 'A cat' })).toMatchObject({ reason: 'Too busy' });
});

test('texts are asked for in the language of the app, with the words of the page as they are', async () => {
  server.answer(CHAT, { choices: [{ message: { content: 'Text' } }] });
  // Both "{tone}" and "$&" would change if the prompt were built by filling in a template or with
  // a string replacement.
  const result = await call('text.article', { topic: 'Tea {tone}', tone: '$& {tone}' });
  expect(result).toEqual({ ok: true, title: 'Tea {tone}', markdown: 'Text' });
  expect(sent()).toMatchObject({
    messages: [
      { content: expect.stringContaining('tone of "$& {tone}".') },
      { content: 'Tea {tone}' },
    ],
  });
  setActiveLocale('zh');
  await call('code.generate', { prompt: 'Sort', language: 'go', context: 'a := 1' });
  // The locale is shared by the whole module, so it is set back before an expectation can fail.
  setActiveLocale('en');
  const wish = '需求：Sort\n\n已有代码上下文：\n```go\na := 1\n```';
  expect(sent()).toMatchObject({ messages: [{}, { role: 'user', content: wish }] });
});

test('the assistant opens with what the page says of itself', async () => {
  expect(await call('ask', { prompt: ' ' })).toMatchObject({ reason: 'prompt_required' });
  expect(currentOverlay()).toBeNull();
  // Blank and null entries drop out, the text is trimmed and the number becomes text.
  expect(await call('open', { prompts: [' Why? ', '', null, 7] })).toEqual({ ok: true });
  expect(currentOverlay()).toBe('assistant');
  expect(currentAssistantContext()).toEqual({ title: 'app_a', prompts: ['Why?', '7'] });
});

test('a tool of the same name replaces the earlier one of its app', async () => {
  await call('registerTool', { name: 'add', description: 'Old' });
  const result = await call('registerTool', { name: ' add ', parameters: { n: 'number' } });
  expect(result).toEqual({ ok: true, registered: true, toolId: 'app_a:add' });
  expect(listAppTools()).toMatchObject([
    { appId: 'app_a', name: 'add', parameters: { n: 'number' } },
  ]);
});
