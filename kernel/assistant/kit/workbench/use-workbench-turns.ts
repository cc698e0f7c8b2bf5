import { useEffect, useLayoutEffect, useState } from 'react';
import { createTurnRunner } from '@/kernel/assistant/chat/turn-runner';
import type { TurnStart } from '@/kernel/assistant/chat/turn-session';
import { readBlockList } from '@/kernel/assistant/kit/data/block-envelope';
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
  const { common, assistant } = useAssistantCopy();
  const runtime = useAssistantRuntime();
  // A host hands in new functions with each drawing, and the newest of them count.
  const [host] = useState(() => createCell(runtime));
  useLayoutEffect(() => host.set(runtime), [host, runtime]);

  const [store] = useState(() => createThreadStore(() => host.get().persist));
  const [turns] = useState(() => createTurnRunner(store));
  useEffect(() => {
    store.open();
    return store.close;
  }, [store]);
  // After the store has closed: what breaks off with the view is not kept.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reply of another model or language ends
  useEffect(() => turns.reset, [turns, model.id, runtime.locale]);

  async function run(thread: AssistantThreadId, start: TurnStart): Promise<void> {
    const { port, resolvePort, systemPrompt, locale } = host.get();
    const answered = await turns.run({
      thread,
      start,
      port: resolvePort?.(model) ?? port ?? NOBODY,
      systemPrompt: systemPrompt(locale, thread),
      stamp: common.nowLabel,
      stoppedNote: assistant.resendNotice,
      model: modelName,
      readBlocks: readBlockList,
    });
    if (answered) host.get().onTurnDone({ thread, ...answered });
  }

  return { ...useValue(store), ...useValue(turns), store, turns, run };
}

const NOBODY: ChatPort = { send: async () => upstreamFailure() };
