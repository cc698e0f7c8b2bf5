/*
 * Tests the rewording of requests as a whole and in its parts. The first tests send requests to a
 * fake server, so server.received shows what went out, or that nothing did. The tables after them
 * call acceptRewrite, resolveRefineModel and loadRefinePref directly.
 */
import { CHAT_PATH } from '@/kernel/bff/chat/request-chat';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { acceptRewrite } from './accept-rewrite';
import { resolveRefineModel } from './refine-model';
import { isRefinePhaseBusy, subscribeRefinePhase } from './refine-phase';
import { loadRefinePref, saveRefinePref } from './refine-pref';
import { refineRequirement, rewriteLastUserMessages } from './refine-requirement';

const reply = (content: string) => ({ choices: [{ message: { role: 'assistant', content } }] });
const assistant = { scene: 'assistant' } as const;
const create = { scene: 'create' } as const;

test('only the last words of the user are reworded, by a model that is told what they are for', async () => {
  server.answer(CHAT_PATH, reply(' Draw a red cat '));
  const messages = [
    { role: 'user', content: 'hi' },
    { role: 'user', content: ' cat, red ' },
    { role: 'assistant', content: 'Yes?' },
  ] as const;
  // For a creation the kind "visual" leads to the model "vision", and "de" makes the instruction
  // German whatever the app speaks.
  const context = { ...create, kind: 'visual', locale: 'de' } as const;
  expect(await rewriteLastUserMessages(messages, context)).toEqual([
    messages[0],
    { role: 'user', content: 'Draw a red cat' },
    messages[2],
  ]);
  expect(server.received[0]?.body).toMatchObject({
    model: 'vision',
    messages: [
      { role: 'system', content: expect.stringMatching(/„visual“\. Formuliere/) },
      { role: 'user', content: 'cat, red' },
    ],
  });
});

test('a request stays as it is when there is nothing to say better, or the user wants none of it', async () => {
  server.answer(CHAT_PATH, reply('Better'));
  // None of these has two letters or digits; punctuation and emoji do not count.
  for (const thin of ['', 'a', '?! …', '😀😀😀']) {
    expect(await refineRequirement(` ${thin} `, assistant)).toEqual({ text: thin, refined: false });
  }
  const asked = new AbortController();
  asked.abort();
  expect((await refineRequirement('hello', assistant, asked.signal)).refined).toBe(false);
  await saveRefinePref({ enabled: false });
  expect((await refineRequirement('hello', assistant)).refined).toBe(false);
  // Covers all six calls above: four thin texts, one aborted request and one with the preference
  // off.
  expect(server.received).toEqual([]);
  // Needed for the rest of the test, which would otherwise be skipped as well.
  await saveRefinePref({ enabled: true });
  for (const short of ['ok', '你好', 'قط', 'แมว']) {
    expect((await refineRequirement(short, assistant)).refined).toBe(true);
  }
  const messages = [{ role: 'user', content: 'Better' }] as const;
  // The reply equals the message, so the very same list must come back; toBe would fail on a copy.
  expect(await rewriteLastUserMessages(messages, assistant)).toBe(messages);
  expect(await rewriteLastUserMessages([], assistant)).toEqual([]);
});

test('a model that takes too long or fails holds nothing up, and the screens see the work as one', async () => {
  const heard: boolean[] = [];
  const leave = subscribeRefinePhase((busy) => heard.push(busy));
  // This answer never comes, so only the limit of 8000 ms can end the two requests.
  server.responders.set(CHAT_PATH, () => new Promise(() => {}));
  const both = Promise.all(['one', 'two'].map((text) => refineRequirement(text, assistant)));
  await settle();
  expect(isRefinePhaseBusy()).toBe(true);
  await jest.advanceTimersByTimeAsync(8000);
  expect(await both).toEqual([
    { text: 'one', refined: false },
    { text: 'two', refined: false },
  ]);
  server.answer(CHAT_PATH, {}, 500);
  expect((await refineRequirement('three', assistant)).refined).toBe(false);
  // The first false is told on subscribing. The two requests that overlap give one true and one
  // false, because the phase ends only when the count of running ones is back at 0. The last pair
  // belongs to "three".
  expect(heard).toEqual([false, true, false, true, false]);
  leave();
});

const long = (length: number) => 'x'.repeat(length);

// The lengths lie one above the limits of 32,000 and 8000. An overlong rewrite for a creation is
// dropped if the user's own text would fit, and cut to 8000 if that is too long too.
test.each([
  ['a good reply', ' Better ', 'wish', assistant, 'Better'],
  ['what reads as a refusal', 'An app that works offline', 'wish', assistant, null],
  ['an endless reply', long(32_001), 'wish', assistant, null],
  ['a long reply in a chat', long(9000), 'wish', assistant, long(9000)],
  ['too much for a creation', long(8001), 'wish', create, null],
  ['too much for a creation, as the wish was', long(8001), long(8001), create, long(8000)],
])('%s', (_, answer, asked, context, accepted) => {
  expect(acceptRewrite(answer, asked, context)).toBe(accepted);
});

// A known kind beats the words, but only for a creation: "text" is not a known kind, and "music"
// is ignored in the assistant scene.
test.each([
  [{ ...create, kind: 'music' }, '写小说', 'music'],
  [{ ...create, kind: 'text' }, '写小说', 'novel'],
  [{ ...assistant, kind: 'music' }, '剧本和代码', 'script'],
  [assistant, 'Find the BUG', 'code'],
  [assistant, 'hello', 'chat'],
])('%j with "%s" is for "%s"', (context, text, model) => {
  expect(resolveRefineModel(context, text)).toBe(model);
});

// Only false itself or a record with false turns it off. The string "false" does not, nor does
// text that cannot be parsed.
test.each([
  ['false', false],
  ['{"enabled":false}', false],
  ['{"enabled":"false"}', true],
  ['true', true],
  ['{', true],
])('what is kept as %s', async (kept, enabled) => {
  device.values.set('orvanta.refine.pref.guest', kept);
  // The value lies under the guest's key and is read after signing in, so it has to be taken over.
  // Length and result make a different account name for each row.
  signInAs(`somebody-with-${kept.length}-${enabled}`);
  expect(await loadRefinePref()).toEqual({ enabled });
});
