/** @jest-environment node */
import type { Context } from 'hono';
import { streamReply } from './chat-stream.ts';
import { giveFirstAnswers } from './first-answers.ts';

/** A chat whose replies are numbered and take their time. */
function openChat() {
  // Each chat has a middleware of its own, so the tests can use the id "one" again without meeting
  // each other's answers.
  const give = giveFirstAnswers();
  // `asked` counts the runs of the handler, `paid` the replies that were streamed to their end.
  const seen = { asked: 0, paid: 0 };
  const wish = { pieceMs: 5, chunkBytes: 0, breaksBy: null };
  async function ask(id: string, authorization = 'ana'): Promise<Response> {
    const headers = new Map([
      ['x-request-id', id],
      ['authorization', authorization],
    ]);
    // The names in this map are in lower case and are looked up exactly.
    const req = { method: 'POST', path: '/chat', header: (name: string) => headers.get(name) };
    const context = { req, res: new Response() };
    await give(context as unknown as Context, async () => {
      const text = `Reply number ${++seen.asked} of a few words`;
      context.res = streamReply({ model: 'm', text, wish, onWhole: () => void seen.paid++ });
    });
    return context.res;
  }
  return { ask, seen };
}

// The pauses between the pieces use setTimeout, and under fake timers they would not pass by
// themselves.
beforeEach(() => jest.useRealTimers());

const textOf = async (answer: Promise<Response>) => (await answer).text();

test('what a browser sends again gets the first answer, and is paid once', async () => {
  const { ask, seen } = openChat();
  // Neither is awaited yet, so the second request comes while the first is still being answered.
  const first = ask('one');
  const again = ask('one');
  const reader = (await first).body?.getReader();
  await reader?.read();
  await reader?.cancel();
  const reply = await textOf(again);
  // Each piece is a word with the space before it, so the number travels as the string " 1".
  expect(reply).toContain('" 1"');
  expect(reply).toContain('[DONE]');
  expect(await textOf(ask('one'))).toBe(reply);
  expect(seen).toEqual({ asked: 1, paid: 1 });

  // A new id, or the same id under another authorization, is a new question: 1 + 2 makes 3.
  for (const other of [ask('two'), ask('one', 'ben')]) expect(await textOf(other)).not.toBe(reply);
  expect(seen).toEqual({ asked: 3, paid: 3 });
});

test('what is asked without an account is never answered twice: it may be a sign-in', async () => {
  const { ask } = openChat();
  const first = await textOf(ask('one', ''));
  expect(await textOf(ask('one', ''))).not.toBe(first);
});

test('a reply that was stopped costs nothing, and is not taken for the answer', async () => {
  const { ask, seen } = openChat();
  // Nobody else is waiting for this reply, so leaving it stops the stream before `onWhole`.
  await (await ask('one')).body?.cancel();
  expect(await textOf(ask('one'))).toContain('[DONE]');
  expect(seen).toEqual({ asked: 2, paid: 1 });
});
