/*
 * Pins down how chat lines are read back from storage, merged, seeded with an unsent text and made
 * on the device. One factory supplies a valid user line and each test overrides just the fields
 * its rule is about, so input and expectation differ in nothing else.
 */
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { keepLine } from '@/kernel/bff/threads/kept-line';
import { emptyAssistantExtras, keepExtras, mergeExtras } from './keep-extras';
import { extrasWithSeed, localReplyLine, nextLineTime } from './line-makers';

/**
 * The fields are typed loosely so that a case can hand in what AssistantLine would refuse, such as
 * a number for the text.
 */
const line = (fields: object = {}): AssistantLine => ({
  id: 'ln-1',
  role: 'user',
  kind: 'text',
  text: 'Hi',
  stamp: 'Now',
  ...fields,
});

// The third column holds what the kept line has beyond the factory's defaults: null means the line
// is dropped, 'same' means the given fields come back untouched, and {} means the bad fields are
// gone.
test.each<[string, object, object | null]>([
  ['blanks around its id', { id: ' u-1 ', stamp: ' Now ' }, { id: 'u-1' }],
  ['a text that is no text', { text: 5 }, { text: '' }],
  ['a wrong tone and time', { tone: 'red', at: Number.NaN, points: -1, ending: 'x' }, {}],
  ['all that it can have', { tone: 'mint', at: 5, points: 1, ending: 'cut' }, 'same' as never],
  ['blocks in its text', { text: '["a"]' }, { text: '["a"]', blocks: ['a'] }],
  ['an id that is only shown', { id: 'pending' }, null],
  ['the id of the seed', { id: 'u-seed' }, null],
  ['a role that is none', { role: 'system' }, null],
  ['a kind that is none', { kind: 'image' }, null],
])('a stored line with %s', (_, fields, kept) => {
  const expected = (kept as unknown) === 'same' ? fields : kept;
  expect(keepLine(line(fields))).toEqual(expected && line(expected));
});

test('of a stored thread the last 200 lines stay, each once', () => {
  // Ids run from ln-0 to ln-249, so the last 200 begin at ln-50. The second ln-249 loses to the
  // first, whose text is 'Hi', and the 5 is no line at all.
  const lines = Array.from({ length: 250 }, (_, at) => line({ id: `ln-${at}` }));
  const { chat, swarm } = keepExtras({
    chat: [...lines, line({ id: 'ln-249', text: 'Later' }), 5],
  });
  expect([chat.length, chat[0]?.id, chat.at(-1)?.text]).toEqual([200, 'ln-50', 'Hi']);
  expect(swarm).toEqual([]);
  expect(keepExtras('broken')).toEqual(emptyAssistantExtras());
});

test('lines that say the same are not added again', () => {
  const base = { ...emptyAssistantExtras(), chat: [line()] };
  // The first repeats role and text under a new id, the second repeats the id with a new text:
  // either is enough to be left out.
  const extra = { ...emptyAssistantExtras(), chat: [line({ id: 'u-2' }), line({ text: 'Yes' })] };
  expect(mergeExtras(base, extra).chat).toEqual([line()]);
  extra.chat = [line({ id: 'u-2', role: 'assistant' })];
  expect(mergeExtras(base, extra).chat).toHaveLength(2);
});

test('a text that waits to be sent stands once at the end of the chat', () => {
  const empty = emptyAssistantExtras();
  // The second seed replaces the first, and an empty text takes it away. With nothing to take away
  // the very same object comes back.
  const waiting = extrasWithSeed(extrasWithSeed(empty, 'Hi', 'Now'), 'Hello', 'Now');
  expect(waiting.chat).toEqual([line({ id: 'u-seed', text: 'Hello' })]);
  expect(extrasWithSeed(waiting, '', 'Now').chat).toEqual([]);
  expect(extrasWithSeed(empty, '', 'Now')).toBe(empty);
});

test('replies made on the device in one moment are two lines', () => {
  // Both calls may fall in one millisecond, yet the second time must be greater, since the id of a
  // reply is built from it.
  const [first, second] = [nextLineTime(), nextLineTime()];
  expect(second).toBeGreaterThan(first);
  expect(localReplyLine(String(first), 'Done', 'Now')).toMatchObject({
    id: `a-${first}`,
    at: first,
  });
  expect(localReplyLine('x', 'Done', 'Now').at).toBeUndefined();
});
