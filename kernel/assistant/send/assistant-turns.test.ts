/*
 * Tests turns of the assistant from the question to the stored reply and its price, also when a
 * turn is stopped or the account changes. The chat port is replaced by one that records each
 * question in `asked` and stays open until the test answers it. Each test signs in as a new user,
 * so it starts with no lines or records of another.
 */
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import { threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { ChatMessage, ChatResult, ChatSendOptions } from '@/kernel/bff/chat/chat-result';
import { getComputeLedgerRecords } from '@/kernel/wallet/usage-ledger';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { askAssistant, assistantTurns } from './assistant-turns';

jest.mock('@/kernel/assistant/chat/app-chat-port', () => ({ createAppChatPort: jest.fn() }));

interface Asked extends ChatSendOptions {
  messages: readonly ChatMessage[];
  answer(result: ChatResult): Promise<void>;
}

/** What the model was asked, the last one first. */
let asked: Asked[] = [];
const request = { model: 'm', locale: 'en', thread: 'chat', view: 'tab' } as const;
const send = (text: string) => askAssistant({ ...request, start: { text } });
const whole = (text: string, more = {}): ChatResult => ({ ok: true, text, model: 'm', ...more });
/**
 * A line with an ending shows that, any other its points, which are undefined if nothing was paid.
 */
const stored = () =>
  threadsStore.get().threads.chat.map(({ text, ending, points }) => [text, ending ?? points]);
const last = () => asked[0] as Asked;

let users = 0;
beforeEach(async () => {
  asked = [];
  jest.mocked(createAppChatPort).mockReturnValue({
    send: (messages, options) =>
      new Promise((resolve) => {
        // Waits until the work that follows the reply has settled, so a test can check lines and
        // payment right after it.
        const answer = (result: ChatResult) => {
          resolve(result);
          return settle();
        };
        asked.unshift({ messages, ...options, answer });
      }),
  });
  users += 1;
  signInAs(`user-${users}`);
  await settle();
});
// A test may leave a question open, as the first one does with "And?".
afterEach(() => assistantTurns.end());

test('a turn is paid once, its price stands on the reply, and it counts for the app it was asked in', async () => {
  // Lets a single payment succeed without the account needing a balance.
  jest.spyOn(walletStore, 'deductCompute').mockReturnValueOnce(true);
  setActiveRunApp({ appId: 'app_a', title: 'Tips' });
  void send('Hi');
  // The app is gone before the answer comes, so the record can name app_a only if it was noted at
  // the start.
  setActiveRunApp(null);
  await last().answer(whole('Hello'));
  expect(stored()).toEqual([
    ['Hi', undefined],
    ['Hello', 1],
  ]);
  const [use] = await getComputeLedgerRecords();
  expect(use).toMatchObject({ amount: -1, prompt: 'Hi', status: 'settled', appId: 'app_a' });
  void send('And?');
  expect(
    last()
      .messages.map(({ content }) => content)
      .slice(1),
  ).toEqual(['Hi', 'Hello', 'And?']);
});

test.each<[string, (answer: Asked['answer']) => unknown, string]>([
  ['the device', (answer) => answer(whole('Hello', { onDevice: 'offline' })), 'offline'],
  ['nobody in time', () => assistantTurns.stop('Stopped'), 'cut'],
])(
  'what %s has answered costs nothing, and the device puts nothing in its place',
  async (_, end, ending) => {
    void send('Hi');
    // Gives the reply a first part, so that stopping the turn leaves a cut line and not an empty
    // place.
    last().onDelta?.('Hel');
    await end(last().answer);
    await settle();
    expect([stored()[1]?.[1], await getComputeLedgerRecords()]).toEqual([ending, []]);
    // The first line is the question. Asking it again finds a reply with an ending behind it,
    // hence answersOffline is false.
    const againFor = threadsStore.get().threads.chat[0]?.id ?? '';
    void askAssistant({ ...request, start: { againFor } });
    expect(jest.mocked(createAppChatPort).mock.lastCall?.[1]).toMatchObject({
      answersOffline: false,
    });
  },
);

test('a turn of one account is neither shown nor paid by the next', async () => {
  void send('Hi');
  last().onDelta?.('Hel');
  signInAs('somebody-else');
  expect([last().signal?.aborted, assistantTurns.get().running]).toEqual([true, null]);
  // The answer comes after the change of account and must leave no trace in the new one.
  await last().answer(whole('Hello'));
  expect([stored(), await getComputeLedgerRecords()]).toEqual([[], []]);
});
