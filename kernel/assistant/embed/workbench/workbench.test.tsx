/*
 * Runs the workbench hook inside the real providers, with a port and a store that are held by the
 * test. `openWorkbench` mounts it and hands back what was asked, what was saved and the means to
 * answer. A request stays open until `answer` resolves it, so a test can look at a turn while it
 * waits, streams or is stopped. Calls that change state are wrapped in `act`, and the result is
 * read anew through `vm()` afterwards.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import {
  AssistantEmbedContext,
  type AssistantEmbedState,
  useAssistantEmbed,
  useAssistantEmbedState,
} from '@/kernel/assistant/embed/providers/embed-state';
import {
  type AssistantHostInputs,
  AssistantHostProviders,
} from '@/kernel/assistant/embed/providers/host-providers';
import type { AssistantPersistence } from '@/kernel/assistant/kit/providers/runtime';
import type { ChatMessage, ChatResult, ChatSendOptions } from '@/kernel/bff/chat/chat-result';
import type { AssistantExtras, AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { type Broadcast, createBroadcast } from '@/kernel/signals/broadcast';
import { createCell } from '@/kernel/signals/cell';
import { settle } from '@/testing/settle';
import { useKitWorkbench, type WorkbenchOptions } from './use-workbench';

/**
 * One request to the port. The options bring `onDelta` and `signal`, with which a test streams a
 * part of a reply or sees that the turn was broken off.
 */
interface Asked extends ChatSendOptions {
  said: string[];
  answer(result: ChatResult): void;
}

const line = (id: string, text: string): AssistantLine => ({
  id,
  role: 'user',
  kind: 'text',
  text,
  stamp: '',
});
const threadsWith = (...chat: AssistantLine[]): AssistantExtras => ({
  chat,
  improve: [],
  notifs: [],
  swarm: [],
});
const whole = (text: string): ChatResult => ({ ok: true, text, model: 'm-1' });
const OLD = line('ln-1', 'Old');

interface HostState {
  onTurnDone: jest.Mock;
  /** What the host sends by itself. */
  sends: Broadcast<string>;
  /**
   * Null until the host has been drawn once.
   */
  embed: AssistantEmbedState | null;
}

interface HostProps extends Pick<AssistantHostInputs, 'persist' | 'port'> {
  state: HostState;
  children?: ReactNode;
}

function Host({ state, children, ...runtime }: HostProps) {
  const embed = useAssistantEmbedState({});
  // Without a dependency list on purpose: it runs after each drawing, so a test calls the newest
  // embed state.
  useLayoutEffect(() => {
    state.embed = embed;
  });
  return (
    <AssistantEmbedContext value={embed}>
      <AssistantHostProviders
        locale="en"
        {...runtime}
        onTurnDone={state.onTurnDone}
        subscribeSend={state.sends.subscribe}
      >
        {children}
      </AssistantHostProviders>
    </AssistantEmbedContext>
  );
}

/** As the panel does, from what the embed was opened with. */
function useOpenedWorkbench(options: Partial<WorkbenchOptions>) {
  // A question asked through the embed may arrive here as the seed too, which is how sending it
  // twice would show.
  const { seed } = useAssistantEmbed();
  const [sentSeed] = useState(() => createCell(''));
  // The options come last, so a seed given by a test replaces that of the embed.
  return useKitWorkbench({ seed, sentSeed, ...options });
}

/** A workbench in a host that keeps `stored`, and whose answers the test gives. */
async function openWorkbench(
  options: Partial<WorkbenchOptions> = {},
  load = async () => threadsWith(OLD),
) {
  const asked: Asked[] = [];
  const saved: AssistantExtras[] = [];
  const persist: AssistantPersistence = { load, save: (threads) => void saved.push(threads) };
  const port = {
    send: (messages: readonly ChatMessage[], more: ChatSendOptions) =>
      new Promise<ChatResult>((answer) => {
        // The first message is not a line of the thread and is left out. The promise's resolver is
        // kept as `answer`.
        asked.push({ ...more, said: messages.slice(1).map(({ content }) => content), answer });
      }),
  };
  const host: HostState = { onTurnDone: jest.fn(), sends: createBroadcast(), embed: null };
  const { result, rerender, unmount } = await renderHook(useOpenedWorkbench, {
    wrapper: ({ children }) => (
      <Host state={host} port={port} persist={persist}>
        {children}
      </Host>
    ),
    initialProps: options,
  });
  // The first line of the chat comes from the showcase and is left out.
  const shown = () => result.current.lines.slice(1).map(({ text }) => text);
  const answer = (said: ChatResult) =>
    act(async () => {
      // Answers the latest request, then lets the work that follows from it settle before anything
      // is checked.
      asked.at(-1)?.answer(said);
      await settle();
    });
  // Lets the threads load. With a `load` that is still open, the workbench stays not ready.
  await act(settle);
  // `vm` is a function because the result changes with each drawing; one kept in a variable would
  // show old state.
  return { asked, saved, host, shown, answer, rerender, unmount, vm: () => result.current };
}

test('a turn goes on from what the host keeps, and its half reply is not kept', async () => {
  const { asked, saved, host, shown, answer, vm } = await openWorkbench();
  await act(async () => vm().setDraft('Hi'));
  // Both calls fall between two drawings and see the draft "Hi". The second is refused because the
  // turn already runs, not because the text is empty.
  await act(async () => {
    expect(vm().sendDraft()).toBe(true);
    expect(vm().sendDraft()).toBe(false);
  });
  expect([asked.length, asked[0]?.said, vm().draft, vm().phase]).toEqual([
    1,
    ['Old', 'Hi'],
    '',
    'waiting',
  ]);
  // The part is drawn at once, but the last save still ends with the question.
  await act(async () => asked[0]?.onDelta?.('Hel'));
  expect([shown(), vm().phase]).toEqual([['Old', 'Hi', 'Hel'], 'streaming']);
  expect(saved.at(-1)?.chat.map(({ text }) => text)).toEqual(['Old', 'Hi']);
  // The full text takes the place of "Hel" and is not added to it.
  await answer(whole('Hello'));
  expect(saved.at(-1)?.chat.at(-1)).toMatchObject({
    text: 'Hello',
    stamp: `Now · ${vm().modelName}`,
  });
  expect(host.onTurnDone).toHaveBeenCalledTimes(1);
});

test('a stopped turn does not read as a broken connection, and is answered in its place', async () => {
  const { asked, shown, answer, vm } = await openWorkbench();
  await act(async () => void vm().sendUserText('Hi', false));
  await act(async () => asked[0]?.onDelta?.('Hel'));
  await act(async () => vm().stopInflight());
  const { unanswered } = vm();
  expect([shown(), unanswered?.error]).toEqual([
    ['Old', 'Hi', 'Hel'],
    vm().copy.assistant.resendNotice,
  ]);
  // The question is not repeated: "Hel" gives way to "Hello" behind the same "Hi".
  await act(async () => unanswered && vm().runSend(unanswered));
  await answer(whole('Hello'));
  expect([shown(), vm().unanswered]).toEqual([['Old', 'Hi', 'Hello'], null]);
});

test('what was asked of a closed assistant is answered once, as soon as it can be', async () => {
  // Holds the resolver of `load`, so the test decides when the threads are ready.
  let read = (_: AssistantExtras) => {};
  const { asked, host, shown, vm } = await openWorkbench(
    {},
    () => new Promise((resolve) => (read = resolve)),
  );
  // Nothing is sent yet, but the trimmed question is already drawn as a waiting line and does not
  // stand in the draft.
  await act(async () => host.embed?.ask(' Why? '));
  expect([asked.length, shown(), vm().draft]).toEqual([0, ['Why?'], '']);
  await act(async () => {
    read(threadsWith(OLD));
    await settle();
  });
  expect([asked.map(({ said }) => said), shown()]).toEqual([[['Old', 'Why?']], ['Old', 'Why?']]);
});

test('what the host sends waits for its turn, and goes where the user is', async () => {
  const { asked, host, answer, vm } = await openWorkbench();
  await act(async () => vm().setThread('swarm'));
  // Both are sent while nothing runs. "One" goes out to the empty swarm thread, and "Two" waits
  // until "One" is answered.
  await act(async () => ['One', 'Two'].forEach(host.sends.emit));
  expect(asked.map(({ said }) => said)).toEqual([['One']]);
  await answer(whole('1'));
  expect([asked.at(-1)?.said, vm().activeThread]).toEqual([['One', '1', 'Two'], 'swarm']);
});

test.each([
  [true, 1, ''],
  [false, 0, 'Plan a trip'],
])('a seed with autoSend %s is sent %i times', async (autoSend, times, draft) => {
  const { asked, vm, rerender } = await openWorkbench({ seed: ' Plan a trip ', autoSend });
  // The same text without its outer spaces is no new seed, so it is neither sent nor set again.
  await rerender({ seed: 'Plan a trip', autoSend });
  expect([asked.length, vm().draft]).toEqual([times, draft]);
});

test('threads that could not be read are not written over', async () => {
  // The first two reads fail, and later ones give "Old".
  const load = jest
    .fn(async () => threadsWith(OLD))
    .mockRejectedValueOnce(new Error('locked'))
    .mockRejectedValueOnce(new Error('locked'));
  const { saved, shown, vm } = await openWorkbench({}, load);
  const add = (text: string) =>
    act(async () => {
      vm().insertLocalReply(text);
      await settle();
    });
  await add('One');
  // "One" is shown but not saved, since a save now would replace threads that nobody has read.
  expect([saved, shown()]).toEqual([[], ['One']]);
  await add('Two');
  // Once a read succeeds, "Old" stands before both new lines, and all three are saved.
  expect(saved.at(-1)?.chat.map(({ text }) => text)).toEqual(['Old', 'One', 'Two']);
});

test('a view that goes away keeps nothing of what was being written', async () => {
  const { asked, saved, unmount, vm } = await openWorkbench();
  await act(async () => void vm().sendUserText('Hi', false));
  await act(async () => asked[0]?.onDelta?.('Hel'));
  // Going away aborts the request, and the last save ends with "Hi", without the half reply "Hel".
  await unmount();
  expect(asked[0]?.signal?.aborted).toBe(true);
  expect(saved.at(-1)?.chat.at(-1)?.text).toBe('Hi');
});
