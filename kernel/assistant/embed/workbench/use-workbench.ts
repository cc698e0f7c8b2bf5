/*
 * Brings together all that a workbench draws and the calls that change it. A typed text goes
 * through `sendUserText`, which starts a turn with `ask` or launches a demo app; a text from
 * outside waits in `useOutbox` until the threads are ready and no turn runs. The threads live in
 * `store` and the running turn in `turns`, both from `useWorkbenchTurns`, while the choice of
 * model and thread, the draft and the open history are states of this hook. The drawn lines are
 * put together from the showcase, the stored lines with the running turn, and the text that still
 * waits.
 */
import { useState } from 'react';
import {
  linesInTurn,
  turnPhase,
  type UnansweredTurn,
  unansweredTurn,
} from '@/kernel/assistant/chat/turn-state';
import { kitPreviewSeed } from '@/kernel/assistant/embed/data/history';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import {
  chatModelIdAt,
  FALLBACK_CHAT_MODELS,
  nextChatModelIndexIn,
} from '@/kernel/assistant/kit/data/chat-models';
import { assistantModelNames } from '@/kernel/assistant/kit/data/model-labels';
import { showcaseThread } from '@/kernel/assistant/kit/data/showcase';
import {
  pickAssistantThread,
  useVisibleAssistantThreads,
} from '@/kernel/assistant/kit/data/threads';
import { useChatModels } from '@/kernel/assistant/kit/providers/chat-models';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import {
  extrasWithoutShowcase,
  localReplyLine,
  nextLineTime,
  seedUserLine,
} from '@/kernel/assistant/lines/line-makers';
import { knownDemoAppId } from '@/kernel/assistant/send/demo-command';
import { useHistoryView } from '@/kernel/assistant/workbench/use-history-view';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { Cell } from '@/kernel/signals/cell';
import { useOutbox } from './use-outbox';
import { useWorkbenchTurns } from './use-workbench-turns';

export interface WorkbenchOptions {
  /** A first text: it stands in the composer, or goes out by itself with `autoSend`. */
  seed?: string;
  /** See `useOutbox`. */
  sentSeed: Cell<string>;
  autoSend?: boolean;
  /** What the host's rail has led to. */
  railThread?: AssistantThreadId;
  /** Leads the rail to where the conversation goes. */
  onThread?: (thread: AssistantThreadId) => void;
}

/**
 * Taken from what the hook returns, so that a field added there is known here at once.
 */
export type AssistantWorkbenchModel = ReturnType<typeof useKitWorkbench>;

/** All that a workbench shows and does. Another account needs another one. */
export function useKitWorkbench({
  seed,
  sentSeed,
  autoSend = false,
  railThread,
  onThread,
}: WorkbenchOptions) {
  const copy = useAssistantCopy();
  const runtime = useAssistantRuntime();
  const { haptic, identityKey, knownAppId } = runtime;
  const models = useChatModels();
  const visibleThreads = useVisibleAssistantThreads(runtime.visibleThreads);
  // A place in `models`, not an id: if the list changes, the same number may mean another model.
  const [modelIndex, setModelIndex] = useState(0);
  const [thread, setChosenThread] = useState<AssistantThreadId>('chat');
  const [historyOpen, setHistoryOpen] = useState(false);
  const [draft, setDraft] = useState('');
  const view = useHistoryView({ sessionKey: identityKey });

  // A `railThread` from the host wins over the thread chosen here. With one given, `setThread`
  // shows another thread only once the host follows `onThread`.
  const activeThread = pickAssistantThread(visibleThreads, railThread ?? thread);
  // The index may lie outside of the list, for instance when the list is empty. Model and name
  // then each fall back by themselves.
  const model = models[modelIndex] ?? FALLBACK_CHAT_MODELS[0];
  const modelName = assistantModelNames(copy, models)[modelIndex] ?? copy.assistant.modelName;
  const { threads, ready, state, store, turns, ask } = useWorkbenchTurns(
    model ?? { id: chatModelIdAt(models, modelIndex), kind: 'general' },
    modelName,
  );
  const { nowLabel } = copy.common;

  // Also closes the history and drops the focused line, so whoever wants a line focused must ask
  // for it after this call.
  function setThread(next: AssistantThreadId): void {
    setChosenThread(next);
    setHistoryOpen(false);
    view.clearFocus();
    onThread?.(next);
  }

  /** Sends a text, and returns whether it was accepted. If it was not, nothing changes. */
  function sendUserText(given: string, clear: boolean): boolean {
    const text = given.trim();
    // A text that names a demo app needs no stored thread, so it is accepted before the threads
    // are ready, though not while a turn runs.
    const appId = knownDemoAppId(text, knownAppId);
    // Not `state`: a second press comes before the next drawing.
    if (text === '' || turns.get().running || !(store.get().ready || appId)) return false;
    haptic();
    if (clear) setDraft('');
    view.clearFocus();
    if (!appId) {
      // Not awaited: the caller learns that the text was accepted, not that it was answered.
      void ask(activeThread, { text });
      return true;
    }
    // One time gives both the id and `at`, so the two agree.
    const at = nextLineTime();
    const line: AssistantLine = {
      id: `u-${at}`,
      role: 'user',
      kind: 'text',
      text,
      stamp: nowLabel,
      at,
    };
    // Only the question is stored on this path. No turn starts, so nothing is asked of the model.
    store.changeThread(activeThread, (lines) => [...lines, line]);
    runtime.launchApp(appId);
    return true;
  }

  const waiting = useOutbox({
    seed,
    sentSeed,
    autoSend,
    isFree: ready && state.running === null,
    onAsk(text) {
      // `activeThread` still holds the old thread until the next drawing, so the turn below names
      // the chat itself.
      setThread('chat');
      void ask(pickAssistantThread(visibleThreads, 'chat'), { text });
    },
    // Stays in the open thread, and `false` keeps the draft that the user may be writing.
    onSend: (text) => void sendUserText(text, false),
    onSeed(text) {
      setThread('chat');
      setDraft(text);
    },
    onDraft: setDraft,
  });

  function selectModel(given: number): void {
    haptic();
    // 1.7 becomes 1 and NaN becomes 0, while -1 or an index past the end finds no model and
    // changes nothing.
    const index = Number.isFinite(given) ? Math.trunc(given) : 0;
    const chosen = models[index];
    if (!chosen) return;
    setModelIndex(index);
    runtime.onModelChange?.(index, chosen);
  }

  // The lines and the unanswered turn are both read from this one list, so they cannot disagree.
  const stored = extrasWithoutShowcase(threads[activeThread]);
  return {
    copy,
    threads,
    visibleThreads,
    activeThread,
    setThread,
    lines: [
      ...showcaseThread(copy, activeThread),
      ...linesInTurn(stored, state, activeThread),
      ...(waiting && activeThread === 'chat' ? [seedUserLine(waiting, nowLabel)] : []),
    ],
    linesOfThread: (of: AssistantThreadId) => extrasWithoutShowcase(threads[of]),

    modelName,
    modelIndex,
    selectModel,
    cycleModel: () => selectModel(nextChatModelIndexIn(models.length, modelIndex)),

    inflight: state.running?.thread ?? null,
    phase: turnPhase(state, activeThread),
    unanswered: unansweredTurn(stored, state, activeThread),
    sendUserText,
    /** Sends the draft when no text is given. */
    sendDraft: (text = draft) => sendUserText(text, true),
    // Goes to the thread that the turn belongs to, and names the question by its id instead of
    // sending its text again.
    runSend: ({ thread: of, questionId }: UnansweredTurn) => void ask(of, { againFor: questionId }),
    stopInflight(): void {
      // The notice becomes the error of the unanswered turn. The haptic comes only when there was
      // something to stop.
      if (turns.stop(copy.assistant.resendNotice)) haptic();
    },
    draft,
    setDraft,
    insertLocalReply(given: string): void {
      const text = given.trim();
      if (text === '') return;
      const line = localReplyLine(String(nextLineTime()), text, nowLabel);
      // Unlike a sent text this does not wait for `ready`, so a line may be added before the
      // stored threads are read.
      store.changeThread(activeThread, (lines) => [...lines, line]);
    },

    historyOpen,
    closeHistory: () => setHistoryOpen(false),
    toggleHistory(): void {
      haptic();
      setHistoryOpen(!historyOpen);
    },
    /** Leads from the history to where the turn stands. */
    openHistoryRow(row: AssistantHistoryRow): void {
      // Must come before `resumeAt`, because `setThread` clears the focus that `resumeAt` sets.
      setThread(row.thread);
      view.resumeAt(row.line.id);
    },

    focusLineId: view.focusLineId,
    focusNonce: view.focusNonce,
    composerFocusNonce: view.composerFocusNonce,
    preview: view.preview,
    openPreview: (line: AssistantLine) => view.showPreview(kitPreviewSeed(copy, line)),
    closePreview: view.closePreview,
    continuePreview: view.goOn,
  };
}
