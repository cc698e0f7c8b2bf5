/*
 * Plays whole turns against a mocked chat port, and compares the thread, the turn state and the
 * usage ledger after each step. A call of `send` leaves its request open in `asked`; the test then
 * streams words through `onDelta` or closes the request with `answer`. One runner serves all the
 * tests, so it is reset after each, and each begins with a user of its own.
 */
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import { threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { ChatMessage, ChatResult, ChatSendOptions } from '@/kernel/bff/chat/chat-result';
import { getComputeLedgerRecords } from '@/kernel/wallet/usage-ledger';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { createTurnRunner } from './run-turn';

jest.mock('@/kernel/assistant/chat/app-chat-port', () => ({ createAppChatPort: jest.fn() }));

interface Asked extends ChatSendOptions {
  messages: readonly ChatMessage[];
  answer(result: ChatResult): Promise<void>;
}

/** What the model was asked, the last one first. */
let asked: Asked[] = [];
const turns = createTurnRunner();
const request = { model: 'm', locale: 'en' as const, thread: 'chat' as const };
const send = (text: string) => turns.run({ ...request, start: { text } });
const whole = (text: string): ChatResult => ({ ok: true, text, model: 'm' });
/**
 * A line reads as its text with its ending or, where it has none, its points: a paid reply is
 * ['Hello', 1], a stopped one ['Hel', 'cut'].
 */
const shown = () =>
  threadsStore.get().threads.chat.map(({ text, ending, points }) => [text, ending ?? points]);
const last = () => asked[0] as Asked;
/**
 * The first message is no line of the thread, so it is left out: what remains compares directly
 * with the questions and replies.
 */
const said = ({ messages }: Asked) => messages.slice(1).map(({ content }) => content);

let leave = () => {};
let users = 0;
beforeEach(async () => {
  asked = [];
  jest.mocked(createAppChatPort).mockReturnValue({
    // The promise stays open until the test calls `answer`, which gives it time to look at a reply
    // that is half written.
    send: (messages, options) =>
      new Promise((resolve) => {
        const answer = (result: ChatResult) => {
          resolve(result);
          // Whoever awaits `answer` goes on only after things have settled, so that the payment
          // and the thread can be checked at once.
          return settle();
        };
        asked.unshift({ messages, ...options, answer });
      }),
  });
  leave = threadsStore.subscribe(() => {});
  users += 1;
  // With a new name for each test, lines and ledger records of an earlier one can't turn up in the
  // next.
  signInAs(`user-${users}`);
  await settle();
});
afterEach(() => {
  turns.reset();
  leave();
});

test('a turn is paid once, its price stands on the reply, and it counts for the app it was asked in', async () => {
  jest.spyOn(walletStore, 'deductCompute').mockReturnValueOnce(true);
  setActiveRunApp({ appId: 'app_a', title: 'Tips' });
  void send('Hi');
  // The app is gone before the answer comes, yet the ledger must name it: the runner has to read
  // it before it first waits.
  setActiveRunApp(null);
  expect([shown(), turns.get().inflight]).toEqual([[['Hi', undefined]], 'chat']);
  last().onDelta?.('Hel');
  expect(shown()[1]).toEqual(['Hel', undefined]);
  await last().answer(whole('Hello'));
  expect(shown()).toEqual([
    ['Hi', undefined],
    ['Hello', 1],
  ]);
  expect(turns.get()).toEqual({ inflight: null, unanswered: null });
  const [use] = await getComputeLedgerRecords();
  expect(use).toMatchObject({ amount: -1, prompt: 'Hi', status: 'settled', appId: 'app_a' });
  void send('And?');
  expect(said(last())).toEqual(['Hi', 'Hello', 'And?']);
});

test('an offline answer costs nothing', async () => {
  void send('Hi');
  await last().answer({ ...whole('Hello'), offline: true } as ChatResult);
  expect(shown()[1]).toEqual(['Hello', 'offline']);
  expect(await getComputeLedgerRecords()).toEqual([]);
});

test('a stopped reply stays as far as it came, and can be asked for again', async () => {
  void send('Hi');
  last().onDelta?.('Hel');
  expect(turns.stop()).toBe(true);
  expect(last().signal?.aborted).toBe(true);
  expect(shown()[1]).toEqual(['Hel', 'cut']);
  const { inflight, unanswered } = turns.get();
  expect([inflight, unanswered?.error]).toEqual([null, 'You stopped this reply']);
  // The answer was on its way.
  await last().answer(whole('Hello'));
  // The late answer neither lengthens the cut reply nor costs anything.
  expect([shown()[1], await getComputeLedgerRecords()]).toEqual([['Hel', 'cut'], []]);

  const question = threadsStore.get().threads.chat[0]?.id ?? '';
  void turns.run({ ...request, start: { againFor: question } });
  // Asking again takes the cut reply out of the thread at once, and the model gets the question
  // without the half answer.
  expect([said(last()), shown()]).toEqual([['Hi'], [['Hi', undefined]]]);
  await last().answer(whole('Hello!'));
  expect(shown()).toEqual([
    ['Hi', undefined],
    ['Hello!', 1],
  ]);
});

test('half an answer stays until there is another, and no made one takes its place', async () => {
  void send('Hi');
  last().onDelta?.('Hel');
  await last().answer({ ok: false, retryable: true, error: 'Cut' });
  const question = threadsStore.get().threads.chat[0]?.id ?? '';
  void turns.run({ ...request, start: { againFor: question } });
  // A cut reply stands below the question, so the port is told not to make up an answer offline.
  expect(jest.mocked(createAppChatPort).mock.lastCall?.[1]).toMatchObject({
    answersOffline: false,
  });
  await last().answer({ ok: false, retryable: true, error: 'Busy' });
  // The second try has failed without a word: the earlier half is back in its place, but the error
  // is that of the second try.
  expect([shown()[1], turns.get().unanswered?.error]).toEqual([['Hel', 'cut'], 'Busy']);
});

test('a failure without a word shows the question alone, whose answer comes below it', async () => {
  void send('Hi');
  await last().answer({ ok: false, retryable: true, error: 'Busy' });
  expect([shown(), turns.get().unanswered?.error]).toEqual([[['Hi', undefined]], 'Busy']);
  void turns.run({ ...request, thread: 'improve', start: { text: 'Also' } });
  await last().answer(whole('Sure'));
  // A turn that succeeds in another thread must not clear the question still open in this one.
  expect(turns.get()).toMatchObject({ inflight: null, unanswered: { thread: 'chat' } });
  const question = threadsStore.get().threads.chat[0]?.id ?? '';
  void turns.run({ ...request, start: { againFor: question } });
  await last().answer(whole('Hello'));
  expect(shown().map(([text]) => text)).toEqual(['Hi', 'Hello']);
  void turns.run({ ...request, start: { againFor: 'c-no-1' } });
  await settle();
  // No line has that id, so nothing is sent: the three requests are the first question, the one in
  // the other thread and the repeat.
  expect([asked.length, turns.get().inflight]).toEqual([3, null]);
});

test('a view that goes away leaves what came of the reply', async () => {
  void send('Hi');
  last().onDelta?.('Hel');
  turns.reset();
  expect(last().signal?.aborted).toBe(true);
  // Unlike `stop`, a reset leaves no unanswered turn behind, though the words received so far are
  // kept as a cut reply.
  expect([shown()[1], turns.get().unanswered]).toEqual([['Hel', 'cut'], null]);
});

test('a turn of one account is neither shown nor paid by the next', async () => {
  void send('Hi');
  // The account changes while the reply is still open, so the answer arrives when the thread on
  // show is already another user's.
  signInAs('somebody-else');
  await last().answer(whole('Hello'));
  expect([shown(), await getComputeLedgerRecords()]).toEqual([[], []]);
});
