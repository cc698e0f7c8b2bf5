/*
 * Runs the workbench hook in a rendered app with a mocked chat port, and checks what drafts,
 * turns, archives and account changes do to it. `open` mounts one view; two calls within a test
 * give two views of the same account, which share the threads and the running turn. A test sets
 * `answer` before the step that asks, and reads from `asked` what went out and how often.
 */
import { act } from '@testing-library/react-native';
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import { getArchivedSessionsSnapshot } from '@/kernel/assistant/history/chat-archive';
import { hydrateAssistantExtrasFromWorkspace } from '@/kernel/assistant/threads/hydrate-threads';
import { changeThread, threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { ChatMessage, ChatResult } from '@/kernel/bff/chat/chat-result';
import { ASSISTANT_SESSIONS_PATH } from '@/kernel/bff/threads/threads-api';
import { expireSession } from '@/kernel/session/session-renewal';
import { currentChromeSheet } from '@/kernel/surfaces/chrome/chrome-trail';
import { sendOpen } from '@/kernel/surfaces/overlay/overlay-store';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast } from '@/testing/toasts';
import { useAssistantWorkbench } from './use-workbench';
import type { AssistantWorkbenchOptions } from './workbench-state';

// Jest lifts this call above the imports, so the workbench gets the mock; `beforeEach` then gives
// it a port.
jest.mock('@/kernel/assistant/chat/app-chat-port', () => ({ createAppChatPort: jest.fn() }));

const reply = (text: string): ChatResult => ({ ok: true, text, model: null });
/**
 * One entry for each call of the port, holding the whole list of messages that the model was
 * given.
 */
let asked: (readonly ChatMessage[])[] = [];
/** What the model answers; without it the reply never ends. */
let answer: ChatResult | null = null;
let users = 0;

// `users` goes up before each test, so `open` and a test that writes `user-${users}` itself mean
// the same fresh account.
beforeEach(() => {
  asked = [];
  answer = reply('Hello');
  users += 1;
  jest.mocked(createAppChatPort).mockReturnValue({
    async send(messages) {
      asked.push(messages);
      // `answer` is read at the moment of the call. A later change affects the next request, while
      // one that already hangs goes on hanging.
      return answer ?? new Promise<ChatResult>(() => {});
    },
  });
});

async function open(initialProps: AssistantWorkbenchOptions = {}) {
  // Another account each time: it finds nothing of the test before.
  const userId = `user-${users}`;
  const view = await renderHookInApp(useAssistantWorkbench, { initialProps, userId });
  // Lets the work that the mount has started come to rest before the test looks at the result.
  await act(settle);
  // A function and not a value, because `result.current` is replaced as the hook renders again; a
  // kept object would show old state.
  const bench = () => view.result.current;
  return {
    ...view,
    bench,
    /** Without the built-in lines. */
    texts: () =>
      bench()
        .lines.filter(({ id }) => /^[uac]-/.test(id))
        .map(({ text }) => text),
    // What the action returns is not awaited. `settle` gives its promises time inside the same
    // `act`, so that their state updates are applied before the test goes on.
    act: (action: () => unknown) =>
      act(async () => {
        action();
        await settle();
      }),
  };
}

// The draft is ` Hi ` with spaces, and the thread gets `Hi` without them.
test('a draft goes out, and the composer is empty', async () => {
  const view = await open();
  expect(view.bench().lines.map(({ id }) => id)).toEqual(['chat-welcome']);
  await view.act(() => view.bench().setDraft(' Hi '));
  await view.act(() => view.bench().sendDraft());
  expect([view.texts(), view.bench().draft]).toEqual([['Hi', 'Hello'], '']);
  expect(view.bench().turnPhase).toBe('idle');
});

test('while a reply is written nothing else goes out, and the draft stays', async () => {
  answer = null;
  const view = await open();
  await view.act(() => view.bench().sendUserText('Hi', false));
  expect([view.bench().threadPending, view.bench().turnPhase]).toEqual([true, 'waiting']);
  // Changing the thread does not get round the rule: the turn runs in chat, yet the draft sent
  // from improve is refused as well.
  await view.act(() => view.bench().setDestination('improve'));
  await view.act(() => view.bench().setDraft('Also'));
  let isTaken = true;
  await view.act(() => {
    isTaken = view.bench().sendDraft();
  });
  expect([isTaken, view.bench().draft, asked.length]).toEqual([false, 'Also', 1]);
  expect(lastToast()?.message).toContain('still being written');
  await view.act(() => view.bench().stopInflight());
  // `unanswered` looks at the active thread alone. The stopped question belongs to chat, so
  // improve has none, and it appears once the view is back in chat.
  expect(view.bench().unanswered).toBeNull();
  await view.act(() => view.bench().setDestination('chat'));
  expect(view.bench().unanswered).toMatchObject({
    thread: 'chat',
    error: 'You stopped this reply',
  });
});

test('what one view has asked can be stopped, and left for a new chat, in another', async () => {
  answer = null;
  const tab = await open();
  await tab.act(() => tab.bench().sendUserText('Hi', false));
  const overlay = await open({ hearsSends: true });
  expect(overlay.bench()).toMatchObject({ inflight: 'chat', turnPhase: 'waiting' });
  await overlay.act(() => overlay.bench().sendUserText('Also', false));
  expect([asked.length, lastToast()?.message]).toEqual([
    1,
    expect.stringContaining('still being written'),
  ]);
  // The turn is shared, so the view that did not ask can end it, and the one that asked shows the
  // error.
  await overlay.act(() => overlay.bench().stopInflight());
  expect([tab.bench().inflight, tab.bench().unanswered?.error]).toEqual([
    null,
    'You stopped this reply',
  ]);
  // `answer` is still null, so this question hangs too and the new chat has a running turn to end.
  await overlay.act(() => overlay.bench().sendUserText('Next', false));
  await tab.act(() => tab.bench().startNewChat());
  expect([overlay.texts(), overlay.bench().inflight]).toEqual([[], null]);
});

test('a text that was handed over to be sent waits until the reply of another view has ended', async () => {
  answer = null;
  const tab = await open();
  await tab.act(() => tab.bench().sendUserText('Hi', false));
  const overlay = await open({ seed: 'Plan my day', autoSend: true });
  // The text already stands in the overlay as its last line, though just the first question has
  // gone out.
  expect([asked.length, overlay.texts()]).toEqual([1, ['Hi', 'Plan my day']]);
  // Meant for the waiting text. The request for `Hi` got its endless promise earlier and is ended
  // by the stop, so `Hi` has no reply in the result.
  answer = reply('Hello');
  await tab.act(() => tab.bench().stopInflight());
  expect([asked.length, overlay.texts()]).toEqual([2, ['Hi', 'Plan my day', 'Hello']]);
});

test.each([
  ['its owner', true, 'Plan my day'],
  ['the next user', false, ''],
])('a text that waits as the sign-in expires is a draft for %s', async (_, isOwner, draft) => {
  answer = null;
  // The same name that `open` uses, kept here to sign the owner in again.
  const userId = `user-${users}`;
  const tab = await open();
  await tab.act(() => tab.bench().sendUserText('Hi', false));
  const overlay = await open({ seed: 'Plan my day', autoSend: true, hearsSends: true });
  await overlay.act(() => expireSession());
  expect([overlay.bench().draft, overlay.texts()]).toEqual(['', []]);
  await overlay.act(() => signInAs(isOwner ? userId : 'somebody-else'));
  // The count stays at 1 in both cases: even for its owner the text comes back as a draft and is
  // not sent by itself.
  expect([overlay.bench().draft, asked.length]).toEqual([draft, 1]);
});

test('a question whose view was closed too soon can be asked again, but not while another view answers it', async () => {
  answer = null;
  const first = await open();
  await first.act(() => first.bench().sendUserText('Hi', false));
  const second = await open();
  // While the first view waits for the reply, the question does not count as unanswered, so there
  // is nothing to ask again.
  expect([second.texts(), second.bench().unanswered]).toEqual([['Hi'], null]);
  // The port's promise never settles. It is the unmount that ends the turn and turns `Hi` into an
  // unanswered question.
  await first.unmount();
  await act(settle);
  answer = reply('Hello');
  await second.act(() => {
    const { unanswered, runSend } = second.bench();
    // If `unanswered` were null here, nothing would be sent, and `Hello` would be missing below.
    if (unanswered) runSend(unanswered);
  });
  expect([second.texts(), second.bench().unanswered]).toEqual([['Hi', 'Hello'], null]);
});

test('a text that was handed over stands in the composer, or is sent once', async () => {
  const view = await open({ seed: 'Plan my day' });
  expect([view.bench().draft, asked.length]).toEqual(['Plan my day', 0]);
  await view.rerender({ seed: 'Plan my week', autoSend: true });
  await act(settle);
  // Just `showChips` differs from the render before, so the seed must not go out a second time.
  await view.rerender({ seed: 'Plan my week', autoSend: true, showChips: true });
  await act(settle);
  expect([view.texts(), asked.length]).toEqual([['Plan my week', 'Hello'], 1]);
  // The seed that was sent goes past the composer, where the first one still stands.
  expect(view.bench().draft).toBe('Plan my day');
  await view.act(() => view.bench().setDraft('My own words'));
  // `entries()` counts from 0, so the nonces are 1, 2 and 3. The second round hands over the same
  // text again. In each round the draft is the user's own words and one seed below them: a new
  // seed takes the place of the last one and does not pile up.
  for (const [seedNonce, seed] of ['Plan my day', 'Plan my day', 'Plan my trip'].entries()) {
    await view.rerender({ seed, seedNonce: seedNonce + 1 });
    await act(settle);
    expect(view.bench().draft).toBe(`My own words\n${seed}`);
  }
});

test('only the overlay sends what other screens say', async () => {
  const tab = await open();
  const overlay = await open({ hearsSends: true });
  // Two texts in the same step make one request, and the tab, which is open as well, adds none of
  // its own.
  await overlay.act(() => {
    sendOpen('First');
    sendOpen('Hi');
  });
  expect(asked).toHaveLength(1);
  expect(tab.texts()).toEqual(overlay.texts());
});

test('a new chat keeps the old one, and the model hears nothing of it', async () => {
  const view = await open();
  await view.act(() => view.bench().sendUserText('Hi', false));
  await view.act(() => view.bench().startNewChat());
  expect([view.texts(), getArchivedSessionsSnapshot().map(({ title }) => title)]).toEqual([
    [],
    ['Hi'],
  ]);
  await view.act(() => view.bench().sendUserText('Next', false));
  // Each request begins with a message that is not part of what was said here, so `slice(1)`
  // leaves it out.
  expect(asked[1]?.map(({ content }) => content).slice(1)).toEqual(['Next']);

  const [old] = getArchivedSessionsSnapshot();
  await view.act(() => view.bench().restoreChat('chat', old?.lines ?? []));
  expect(view.texts()).toEqual(['Hi', 'Hello']);
  // `Next` went into the archive as the old chat came back, and the entry for `Hi` is still there.
  expect(getArchivedSessionsSnapshot()).toHaveLength(2);
  await view.act(() => view.bench().sendUserText('More', false));
  // The leading message, `Hi`, `Hello` and `More`.
  expect(asked[2]).toHaveLength(4);
  await view.act(() => view.bench().clearCurrentHistory());
  expect([view.texts(), getArchivedSessionsSnapshot()]).toEqual([[], []]);
});

test('a chat that can not be archived stays', async () => {
  const view = await open();
  await view.act(() => view.bench().sendUserText('Hi', false));
  // A failed read counts as much as a failed write: in both cases the chat stays in the thread,
  // since it would otherwise be lost.
  for (const refused of ['read', 'write'] as const) {
    device.refuses = (operation, key) => operation === refused && key.includes('archived');
    await view.act(() => view.bench().startNewChat());
    expect(view.texts()).toEqual(['Hi', 'Hello']);
  }
});

test('a new chat takes nothing away that the device has not given yet', async () => {
  const userId = `user-${users}`;
  const old = { id: 'c-a-1', role: 'user', kind: 'text', text: 'Old', stamp: '' };
  // Written before the view opens, under the key of the account that `open` signs in, so that the
  // device holds a chat from an earlier time.
  device.values.set(`orvanta.assistant.extras.u.${userId}`, JSON.stringify({ chat: [old] }));
  device.refuses = (operation, key) => operation === 'read' && key.includes('extras');
  const view = await open();
  expect(view.texts()).toEqual([]);
  await view.act(() => view.bench().startNewChat());
  // From here the device answers again. The next send brings the stored line in above the new
  // question, which shows that the new chat started in between did not remove it.
  device.refuses = () => false;
  await view.act(() => view.bench().sendUserText('Hi', false));
  expect(view.texts()).toEqual(['Old', 'Hi', 'Hello']);
});

test('a change from elsewhere is part of what the model hears', async () => {
  const view = await open();
  await view.act(() => view.bench().insertLocalReply('Made on the device'));
  // This goes to the store and not through the view. The request must carry `New`, so it can not
  // be built from lines that the view kept from before.
  await view.act(() => changeThread('chat', (lines) => lines.map((l) => ({ ...l, text: 'New' }))));
  await view.act(() => view.bench().sendUserText('Hi', false));
  expect(asked[0]?.map(({ content }) => content).slice(1)).toEqual(['New', 'Hi']);
});

test('the focus goes with the next question, the preview with the account', async () => {
  // The id is trimmed, and an entry line starts the nonce at 1 instead of 0.
  const view = await open({ entryLineId: ' c-a-1 ' });
  expect([view.bench().focusLineId, view.bench().focusNonce]).toEqual(['c-a-1', 1]);
  const [welcome] = view.bench().lines;
  if (!welcome) throw new Error('No line');
  await view.act(() => view.bench().openPreview(welcome));
  await view.act(() => view.bench().continuePreview());
  expect([view.bench().focusLineId, view.bench().composerFocusNonce]).toEqual([welcome.id, 1]);
  await view.act(() => view.bench().sendUserText('Hi', false));
  expect(view.bench().focusLineId).toBeNull();
  await view.act(() => view.bench().openPreview(welcome));
  // The view stays mounted while the account changes, so the preview has to be reset by the hook
  // and not by a new mount.
  await view.act(() => signInAs('somebody-else'));
  expect([view.bench().preview, view.texts()]).toEqual([null, []]);
});

test('a pinned thread shows nothing else', async () => {
  const view = await open({ pinnedThread: 'notifs' });
  // The choice is stored, but a pinned view has no rail, and without one a tool is not shown.
  await view.act(() => view.bench().setDestination('history'));
  const { destination, showRail, openHistory } = view.bench();
  expect([destination, showRail, openHistory]).toEqual(['notifs', false, undefined]);
});

test('the history lists its turns, and a model that is none changes nothing', async () => {
  const view = await open();
  await view.act(() => view.bench().openHistory?.());
  expect(view.bench().historyRows).toEqual([]);
  // No model stands at index 7, so the choice stays at the first one.
  await view.act(() => view.bench().pickModel(7));
  expect(view.bench().modelIndex).toBe(0);
  await view.act(() => view.bench().sendUserText('Hi', false));
  // Sending closes the history, so the destination is the thread again.
  expect(view.bench().destination).toBe('chat');
  await view.act(() => view.bench().openHistory?.());
  expect(view.bench().historyRows.map(({ title, snippet }) => [title, snippet])).toEqual([
    ['Hi', 'Hello'],
  ]);
  await pass(0);
  expect(threadsStore.get().ready).toBe(true);
});

test('what was cleared, or made room for a new chat, does not come back from the workspace', async () => {
  const view = await open();
  const row = (id: string) => ({ id, role: 'assistant', text: id, threadId: 'chat' });
  // Lets the server offer lines with these ids, and gives back the ids that the chat thread holds
  // after the merge.
  const hydrate = async (...ids: string[]) => {
    server.answer(`${ASSISTANT_SESSIONS_PATH}?limit=50`, { items: ids.map(row) });
    await view.act(() => hydrateAssistantExtrasFromWorkspace());
    return threadsStore.get().threads.chat.map(({ id }) => id);
  };
  expect(await hydrate('ln-1')).toEqual(['ln-1']);
  await view.act(() => view.bench().startNewChat());
  // `ln-1` was in the chat that made room, so it is kept out although the server still offers it;
  // `ln-2` is new and comes in.
  expect(await hydrate('ln-1', 'ln-2')).toEqual(['ln-2']);
  await view.act(() => view.bench().clearCurrentHistory());
  expect(await hydrate('ln-1', 'ln-2', 'ln-3')).toEqual(['ln-3']);
});

test('who has no credits left is told, and led to where they are sold', async () => {
  const view = await open();
  // A spy calls through until `mockReturnValue` is set, so the spread still copies the real wallet
  // and changes the balance alone.
  jest.spyOn(walletStore, 'get').mockReturnValue({ ...walletStore.get(), computeBalance: 0 });
  await view.act(() => view.bench().setDraft('Hi'));
  await view.act(() => view.bench().sendDraft());
  // `sendDraft` asks for the composer to be emptied, but a refused text has to stay there.
  expect([asked.length, view.bench().draft]).toEqual([0, 'Hi']);
  lastToast()?.action?.onPress();
  expect(currentChromeSheet()).toBe('compute');
});
