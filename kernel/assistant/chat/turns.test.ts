/*
 * Drives whole turns against a holder in memory and a port whose answers the test gives by hand.
 * Each send is recorded with its messages, its signal and its listener for new text, so a test can
 * let a reply grow, stop it or answer late. The results are then read in two ways: as the holder
 * stores the lines, and as they are shown with the running reply laid over them. The tests use a
 * send right after asking, so it has to happen before the first wait.
 */
import type { ChatMessage, ChatResult, ChatSendOptions } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { tellAppState } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import { linesInTurn, turnPhase, unansweredTurn } from './turn-state';
import { createTurns, type TurnStart } from './turns';

interface Asked extends ChatSendOptions {
  said: string[];
  answer(result: ChatResult): Promise<void>;
}

const whole = (text: string, more = {}): ChatResult => ({ ok: true, text, model: 'm', ...more });
const failure: ChatResult = { ok: false, retryable: true, error: 'Busy', status: 429 };

/** A holder of the simplest kind, whose answers the test gives. */
function openChat(held: AssistantLine[] = [], landing?: Promise<void>) {
  // The second thread exists to show that a turn in one blocks the other.
  const threads: Record<string, AssistantLine[]> = { note: held, other: [] };
  const asked: Asked[] = [];
  const turns = createTurns<string>({
    linesOf: (thread) => threads[thread] ?? [],
    changeThread: (thread, change) => {
      threads[thread] = change(threads[thread] ?? []);
      // A turn waits for this promise after its reply is stored; without one it ends at once.
      return landing;
    },
  });
  const port = {
    send: (messages: readonly ChatMessage[], options: ChatSendOptions) =>
      new Promise<ChatResult>((resolve) => {
        const answer = (result: ChatResult) => {
          resolve(result);
          // Lets the steps that follow the answer run, so that a test can look at their outcome
          // after awaiting this.
          return settle();
        };
        asked.push({ said: messages.map(({ content }) => content), ...options, answer });
      }),
  };
  const ask = (start: TurnStart, thread = 'note') =>
    turns.ask({
      thread,
      start,
      port,
      // No system prompt is added, so what is recorded as said is just the lines that the turn
      // chose to send.
      messagesOf: (lines) => lines.map(({ role, text: content }) => ({ role, content })),
      stamp: 'Now',
    });
  // An ending is appended to the text: a reply "Ha" that was cut reads "Ha:cut".
  const textsOf = (lines: readonly AssistantLine[]) =>
    lines.map(({ text, ending }) => (ending ? `${text}:${ending}` : text));
  const lines = () => threads.note ?? [];
  return {
    turns,
    ask,
    last: () => asked.at(-1) as Asked,
    asked,
    stored: () => textsOf(lines()),
    shown: () => textsOf(linesInTurn(lines(), turns.get(), 'note')),
    open: () => unansweredTurn(lines(), turns.get(), 'note'),
    again: () => ask({ againFor: lines().findLast(({ role }) => role === 'user')?.id ?? '' }),
    // Writes past the turns, as another writer of the same thread would.
    add: (line: AssistantLine) => void lines().push(line),
    clear: () => void lines().splice(0),
  };
}

const elsewhere: AssistantLine = { id: 'c-x-1', role: 'user', kind: 'text', text: 'Q2', stamp: '' };

test('a reply grows below its question, whatever is written meanwhile, and is stored when it has ended', async () => {
  const { ask, last, add, shown, stored, turns } = openChat();
  const answered = ask({ text: 'Q1' });
  expect([shown(), turnPhase(turns.get(), 'note')]).toEqual([['Q1'], 'waiting']);
  // The reply is placed by the id of its question, so this later line must end up below the reply,
  // not above it.
  add(elsewhere);
  last().onDelta?.('A');
  last().onDelta?.('1');
  // The pieces "A" and "1" add up to "A1", which is shown but not stored while the turn runs.
  expect([shown(), stored(), turnPhase(turns.get(), 'note')]).toEqual([
    ['Q1', 'A1', 'Q2'],
    ['Q1', 'Q2'],
    'streaming',
  ]);
  // The text of the result replaces the grown one; it is not added to it.
  await last().answer(whole('A1!'));
  expect(stored()).toEqual(['Q1', 'A1!', 'Q2']);
  expect(await answered).toMatchObject({ question: { text: 'Q1' }, reply: { text: 'A1!' } });
});

test('a turn lasts until other tabs can read its answer, which shows at once', async () => {
  let land = () => {};
  // The holder gives the same promise when the question is stored, but only the storing of the
  // answer is waited for.
  const { ask, last, shown } = openChat([], new Promise((resolve) => (land = resolve)));
  const onEnd = jest.fn();
  void ask({ text: 'Q' }).then(onEnd);
  await last().answer(whole('A'));
  expect([shown(), onEnd.mock.calls.length]).toEqual([['Q', 'A'], 0]);
  land();
  await settle();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('there is one turn at a time over all threads', async () => {
  const { ask, asked, last, stored } = openChat();
  void ask({ text: 'Q1' }, 'other');
  // Refused before anything is written, so neither a line nor a request comes of it.
  expect(await ask({ text: 'Q2' })).toBeNull();
  await last().answer(whole('A1'));
  void ask({ text: 'Q2' });
  // Two requests for three calls, and "Q2" stands in the thread once.
  expect([asked.length, stored()]).toEqual([2, ['Q2']]);
});

test('what broke off can be asked again, and stays until there are new words', async () => {
  const { ask, again, last, open, shown, stored, turns } = openChat();
  void ask({ text: 'Q' });
  last().onDelta?.('Ha');
  // The stop stores the cut reply at once, without waiting for the port.
  expect(turns.stop('Stopped')).toBe(true);
  expect([last().signal?.aborted, stored(), open()?.error]).toEqual([
    true,
    ['Q', 'Ha:cut'],
    'Stopped',
  ]);
  // This answer was already on its way when the user stopped the turn.
  await last().answer(whole('Half'));
  void again();
  // The new turn takes over the id of the cut reply, which hides it while there are no new words.
  // It is still stored.
  expect([last().said, shown(), open()]).toEqual([['Q'], ['Q'], null]);
  await last().answer(failure);
  // This attempt brought no text, so nothing was written over the earlier "Ha", and the reason is
  // now the newer one.
  expect([stored(), open()]).toMatchObject([['Q', 'Ha:cut'], { error: 'Busy', status: 429 }]);
  void again();
  await last().answer(whole('Whole'));
  expect([stored(), open()]).toEqual([['Q', 'Whole'], null]);
});

test('an answer of the device can be asked again, and is not what the model has said', async () => {
  const { ask, again, last, open, stored } = openChat();
  void ask({ text: 'Q1' });
  await last().answer(whole('Made', { onDevice: 'offline' }));
  expect([stored(), open()?.ending]).toEqual([['Q1', 'Made:offline'], 'offline']);
  void ask({ text: 'Q2' });
  // "Made" carries an ending that marks it as the device's own, so it is left out of the messages,
  // while its question stays in.
  expect(last().said).toEqual(['Q1', 'Q2']);
  await last().answer(whole('Made', { onDevice: 'unreached' }));
  void again();
  await last().answer(whole('A2'));
  // Only the reply below the last question was replaced; the earlier device answer keeps its
  // place.
  expect(stored()).toEqual(['Q1', 'Made:offline', 'Q2', 'A2']);
});

test('what has come of a reply is kept as soon as the app is left', async () => {
  const { ask, last, stored, shown } = openChat();
  void ask({ text: 'Q' });
  last().onDelta?.('Ha');
  tellAppState('background');
  // A copy marked as cut is stored, but the turn goes on and its signal is not aborted.
  expect(stored()).toEqual(['Q', 'Ha:cut']);
  tellAppState('active');
  last().onDelta?.('lf');
  // The new piece joins the text from before, and the growing reply stands in for the stored copy
  // because both have the same id.
  expect(shown()).toEqual(['Q', 'Half']);
  await last().answer(whole('Whole'));
  expect(stored()).toEqual(['Q', 'Whole']);
});

test('a turn ends with the view that has asked, and with none other', () => {
  const { turns, last, ask, stored } = openChat();
  void ask({ text: 'Q' });
  last().onDelta?.('Ha');
  // The turn was asked without a view, so a named one does not match it; a call without a name
  // ends whatever runs.
  turns.end('another');
  expect(turns.get().running).not.toBeNull();
  turns.end();
  expect([last().signal?.aborted, stored()]).toEqual([true, ['Q', 'Ha:cut']]);
});

test('a reply whose question has gone goes with it', async () => {
  const { ask, last, stored, clear } = openChat();
  void ask({ text: 'Q' });
  clear();
  await last().answer(whole('A'));
  // The reply is put in beside its question; with no such line left there is no place for it, and
  // nothing is written.
  expect(stored()).toEqual([]);
});
