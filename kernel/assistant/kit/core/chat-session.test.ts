/*
 * Checks the chat session against a port whose promises the test settles by hand, so that the
 * state can be looked at in the middle of a turn. The later tests need no session: they cover
 * reading stored lines, limiting the messages that go out, and building a seed or a preview from a
 * short talk.
 */
import { buildAssistantSeed } from '@/kernel/assistant/embed/core/conversation-seed';
import { previewChatTurn } from '@/kernel/assistant/embed/core/turn-preview';
import type { ChatMessage, ChatResult, ChatSendOptions } from '@/kernel/bff/chat/chat-result';
import { type ChatLine, sanitizeChatLines, toChatMessages } from './chat-lines';
import { createChatSession } from './chat-session';

/**
 * One call of the port together with the two ends of its promise, so that a test decides when and
 * how the call ends.
 */
interface Asked extends ChatSendOptions {
  messages: readonly ChatMessage[];
  settle(result: ChatResult): void;
  fail(error: unknown): void;
}

/** A chat whose answers the test gives. */
function openChat(initialLines: unknown = []) {
  // A promise runs its executor at once, so a call is listed as soon as the port is asked. The
  // tests read it right after `send`, without waiting.
  const asked: Asked[] = [];
  const port = {
    send: (messages: readonly ChatMessage[], options: ChatSendOptions) =>
      new Promise<ChatResult>((settle, fail) => asked.push({ messages, ...options, settle, fail })),
  };
  // The clock stands at 36, which is "10" in base 36, so the first two new ids are c-10-1 and
  // c-10-2.
  const session = createChatSession({ port, initialLines, systemPrompt: 'Be kind', now: () => 36 });
  const shown = () =>
    session.getState().lines.map(({ text, status }) => (status ? `${text}:${status}` : text));
  /** The request that went out last. */
  const request = () => asked[asked.length - 1] as Asked;
  return { session, shown, request };
}

const answer = (text: string): ChatResult => ({ ok: true, text, model: 'm' });
/**
 * Also what a port that rejects with an Error saying "Busy" is expected to end in.
 */
const failure: ChatResult = { ok: false, retryable: true, reason: 'upstream', error: 'Busy' };

test('a turn grows piece by piece and settles; meanwhile there is no second one', async () => {
  const { session, shown, request } = openChat([{ id: 'a', role: 'user', text: 'Old' }]);
  const states: string[] = [];
  // The third line is the reply: the stored line and the question stand before it.
  session.subscribe(({ lines, inflight }) => states.push(`${lines[2]?.text}:${inflight}`));
  expect(await session.send('  ')).toMatchObject({ reason: 'empty' });
  const turn = session.send(' Hi ');
  // `send` marks the turn as running before it first waits, so a second call is refused even
  // though nobody has awaited the first.
  expect(await session.send('Again')).toMatchObject({ reason: 'busy' });
  expect(await session.retry()).toMatchObject({ reason: 'busy' });
  // The pending reply is already among the lines by now, but only what stands above it goes out.
  expect(request().messages.map(({ content }) => content)).toEqual(['Be kind', 'Old', 'Hi']);
  const before = session.getState().lines;
  for (const piece of ['He', '', 'llo']) request().onDelta?.(piece);
  const { lines } = session.getState();
  // Every other bubble would be drawn again.
  expect([lines[0] === before[0], lines[1] === before[1]]).toEqual([true, true]);
  request().settle(answer('Hello!'));
  await turn;
  // One entry for the start, one for each piece that holds text, and one for the end. The empty
  // piece tells nobody, and the answer's own text replaces the pieces put together.
  expect(states).toEqual([':true', 'He:true', 'Hello:true', 'Hello!:false']);
  expect(session.getState()).toEqual({
    inflight: false,
    lines: [
      { id: 'a', role: 'user', text: 'Old' },
      { id: 'c-10-1', role: 'user', text: 'Hi' },
      { id: 'c-10-2', role: 'assistant', text: 'Hello!', status: 'ok', model: 'm' },
    ],
  });
  expect(shown()).toEqual(['Old', 'Hi', 'Hello!:ok']);
});

test('a failed reply keeps its text, and is asked for again in its own place', async () => {
  const { session, shown, request } = openChat();
  const first = session.send('One');
  request().onDelta?.('Half');
  request().fail(new Error('Busy'));
  expect(await first).toEqual(failure);
  expect(session.getState().lastError).toBe('Busy');
  const second = session.send('Two');
  request().settle(answer('Good'));
  await second;
  // The failed reply stays where it was while the talk goes on below it, which is what lets it be
  // asked for later.
  expect(shown()).toEqual(['One', 'Half:error', 'Two', 'Good:ok']);
  const again = session.retry();
  // Neither the half reply nor the later turn goes out, because the messages end above the reply
  // that is asked for.
  expect(request().messages.map(({ content }) => content)).toEqual(['Be kind', 'One']);
  request().onDelta?.('Wh');
  // The new piece does not follow "Half": a retry first puts an empty pending reply with the same
  // id in the place of the failed one.
  expect(shown()).toEqual(['One', 'Wh:pending', 'Two', 'Good:ok']);
  request().settle(answer('Whole'));
  await again;
  expect(shown()).toEqual(['One', 'Whole:ok', 'Two', 'Good:ok']);
  // Both replies are fine now, so there is none left to ask for.
  expect(await session.retry()).toMatchObject({ reason: 'empty' });
});

test('nothing of a stopped turn, or of one before a reset, is applied any more', async () => {
  const { session, shown, request } = openChat();
  const stopped = session.send('One');
  const old = request();
  // Whoever listens for the stop is called at once, and must find that the turn is already over.
  old.signal?.addEventListener('abort', () => old.onDelta?.('late'));
  old.onDelta?.('Half');
  session.abort();
  expect(old.signal?.aborted).toBe(true);
  // "late" is missing because `abort` clears the running turn before it fires the signal.
  expect(shown()).toEqual(['One', 'Half:error']);
  old.settle(answer('Late'));
  // The caller still gets what the port answered; only the conversation ignores it.
  expect(await stopped).toEqual(answer('Late'));
  expect(shown()).toEqual(['One', 'Half:error']);

  const dropped = session.send('Two');
  const before = request();
  session.reset();
  const last = session.send('Three');
  // A turn is running here, but another one, so it is not enough for the session to know that some
  // turn runs.
  before.settle(answer('Late'));
  await dropped;
  expect(shown()).toEqual(['Three', ':pending']);
  request().settle(failure);
  await last;
  // A reply that fails before its first piece keeps its empty text.
  expect(shown()).toEqual(['Three', ':error']);
});

test('what a port still says after its answer reaches neither the line nor the next try', async () => {
  const { session, shown, request } = openChat();
  const first = session.send('One');
  const old = request();
  old.onDelta?.('Half');
  old.settle(failure);
  await first;
  // No turn is running at this point, so the piece has no line to grow.
  old.onDelta?.(' late');
  expect(shown()).toEqual(['One', 'Half:error']);
  const again = session.retry();
  request().onDelta?.('Whole');
  // The retry uses the reply id of the first try, so the id alone could not tell the old piece
  // from a new one.
  old.onDelta?.(' later');
  expect(shown()).toEqual(['One', 'Whole:pending']);
  request().settle(answer('Whole'));
  await again;
});

// `JSON.parse` throws on "?", so this `send` throws outright instead of giving back a promise that
// rejects.
test.each([
  ['without a port', undefined],
  ['with one that fails at once', { send: () => JSON.parse('?') }],
])('a turn settles %s', async (_, port) => {
  const session = createChatSession({ port: port as never });
  expect(await session.send('Hi')).toMatchObject({ ok: false, reason: 'upstream' });
  expect(session.getState().inflight).toBe(false);
});

test('stored lines are read again, and only what was said is sent', () => {
  // Only 2 and 3 are kept. An empty text is refused from a user but not from a reply, and an odd
  // status or model is dropped without losing its line. A pending reply, a blank id and an unknown
  // role each cost the whole line.
  const lines = [
    { id: '1', role: 'user', text: ' ' },
    { id: '2', role: 'user', text: ' Hi ', status: 'odd', model: 5, more: 1 },
    { id: '3', role: 'assistant', text: '', status: 'error', model: null },
    { id: '4', role: 'assistant', text: 'Half', status: 'pending' },
    { id: ' ', role: 'user', text: 'x' },
    { id: '5', role: 'system', text: 'x' },
    null,
  ];
  const read = sanitizeChatLines(lines);
  expect(read).toEqual([
    { id: '2', role: 'user', text: ' Hi ' },
    { id: '3', role: 'assistant', text: '', status: 'error', model: null },
  ]);
  // A blank prompt adds no system message, the empty reply is left out, and the text is trimmed
  // only here, not when it is read.
  expect(toChatMessages(read, ' ')).toEqual([{ role: 'user', content: 'Hi' }]);
  expect(sanitizeChatLines({ lines })).toEqual([]);
});

// Fractions are rounded down and negative limits become 0, while a missing or infinite limit falls
// back to 12. A limit of 0 must leave the prompt alone, although `slice(-0)` would give the whole
// list.
test.each([
  [undefined, 12],
  [2.9, 2],
  [0, 0],
  [-3, 0],
  [Number.POSITIVE_INFINITY, 12],
])('a limit of %s sends %i messages beside the prompt', (limit, count) => {
  const lines = Array.from(
    { length: 15 },
    (_, at): ChatLine => ({ id: `${at}`, role: 'user', text: `${at}` }),
  );
  const messages = toChatMessages(lines, 'Be kind', limit);
  expect(messages).toHaveLength(count + 1);
  expect(messages.at(-1)?.content).toBe(count > 0 ? '14' : 'Be kind');
});

const talk = [
  { id: 'u', role: 'user', text: ' Hi ' },
  { id: 'a', role: 'assistant', text: 'Hello' },
];

// The lengths are exact: "User: Hi" has 8 characters, the break 1 and "Assistant: Hello" 16, which
// makes 25. At 24 the older turn goes as a whole, and at 9 the one that is left is cut at its end.
test.each([
  [{ preface: ' Go on ' }, 'Go on\n\nUser: Hi\nAssistant: Hello'],
  [{ maxTurns: 1 }, 'Assistant: Hello'],
  // Both turns and the break between them just fit.
  [{ maxChars: 25 }, 'User: Hi\nAssistant: Hello'],
  [{ maxChars: 24 }, 'Assistant: Hello'],
  [{ maxChars: 9 }, 'Assistant'],
  [{ maxChars: 4, preface: 'Go on' }, 'Go o'],
  [{ maxChars: 0 }, ''],
])('the end of a conversation, by %j', (options, seed) => {
  expect(buildAssistantSeed(talk, options)).toBe(seed);
});

test('the two texts of a turn', () => {
  const turn = { userLineId: 'u', replyLineId: 'a' };
  // The limit cuts the reply alone: the user's text has four characters and keeps its spaces.
  expect(previewChatTurn(talk, turn, { maxChars: 2 })).toEqual({ user: ' Hi ', reply: 'He' });
  // A user's line is not taken for a reply, even when its id is given as one.
  expect(previewChatTurn(talk, { replyLineId: 'u' })).toEqual({ user: '', reply: '' });
});
