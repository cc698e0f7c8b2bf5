import { useEffect, useLayoutEffect, useState } from 'react';
import { createTurns, type TurnStart } from '@/kernel/assistant/chat/turns';
import { readBlockList } from '@/kernel/assistant/embed/data/block-envelope';
import {
  createAssistantChatSession,
  kitChatMessages,
} from '@/kernel/assistant/kit/data/assistant-chat';
import type { ChatModel } from '@/kernel/assistant/kit/data/chat-models';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { type ChatPort, upstreamFailure } from '@/kernel/bff/chat/chat-result';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { createThreadStore } from './thread-store';

/** The threads of a workbench, and the one turn that runs in them. */
export function useWorkbenchTurns(model: ChatModel, modelName: string) {
  const { nowLabel } = useAssistantCopy().common;
  const runtime = useAssistantRuntime();
  // A host hands in new functions with each drawing, and the newest of them count.
  const [host] = useState(() => createCell(runtime));
  useLayoutEffect(() => host.set(runtime), [host, runtime]);

  const [store] = useState(() => createThreadStore(() => host.get().persist));
  const [turns] = useState(() => createTurns(store));
  useEffect(() => {
    store.open();
    return store.close;
  }, [store]);
  // After the store has closed: what breaks off with the view is not kept.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reply of another model or language ends
  useEffect(() => () => turns.end(), [turns, model.id, runtime.locale]);

  async function ask(thread: AssistantThreadId, start: TurnStart): Promise<void> {
    const { resolvePort, systemPrompt: promptFor, locale, ...given } = host.get();
    const port = resolvePort?.(model) ?? given.port ?? NOBODY;
    const systemPrompt = promptFor(locale, thread);
    const answered = await turns.ask({
      thread,
      start,
      port,
      messagesOf: (lines) => kitChatMessages(lines, systemPrompt),
      stamp: nowLabel,
      replyStamp: `${nowLabel} · ${modelName}`,
      readBlocks: readBlockList,
    });
    if (!answered) return;
    // Lets the host continue this conversation by itself.
    const initialLines = store.linesOf(thread);
    const session = createAssistantChatSession({ port, systemPrompt, initialLines });
    host.get().onTurnDone({ thread, session, result: answered.result });
  }

  return { ...useValue(store), state: useValue(turns), store, turns, ask };
}

const NOBODY: ChatPort = { send: async () => upstreamFailure() };
