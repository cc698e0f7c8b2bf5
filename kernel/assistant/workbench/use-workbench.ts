/*
 * Joins the shared threads and the running turn with the choices of one view, and returns all of
 * it as the state that the view draws. Thread, tool, model and preview belong to the view; the
 * threads and the turn come from stores, so a question asked in one view shows in the others. Text
 * goes out through the send controller and comes back by way of `threads` and `turns` into the
 * shown lines. Before a chat is cleared or replaced, the running turn is ended.
 */
import { useState } from 'react';
import { linesInTurn, turnPhase } from '@/kernel/assistant/chat/turn-state';
import { useUnansweredTurn } from '@/kernel/assistant/chat/use-unanswered-turn';
import { isPartOf } from '@/kernel/assistant/history/chat-archive';
import { buildAssistantHistoryRows } from '@/kernel/assistant/history/history-rows';
import { previewSeedFromLine } from '@/kernel/assistant/history/message-preview';
import { chatModelIdAt, nextChatModelIndexIn } from '@/kernel/assistant/kit/data/chat-models';
import { assistantModelNames } from '@/kernel/assistant/kit/data/model-labels';
import { pickAssistantThread } from '@/kernel/assistant/kit/data/threads';
import { useChatModels } from '@/kernel/assistant/kit/providers/chat-models';
import { extrasWithoutShowcase } from '@/kernel/assistant/lines/line-makers';
import { assistantTurns } from '@/kernel/assistant/send/assistant-turns';
import { useAssistantSendController } from '@/kernel/assistant/send/use-send-controller';
import { useAssistantCopyTree } from '@/kernel/assistant/texts/copy-tree';
import { useAssistantExtrasStore } from '@/kernel/assistant/threads/use-threads';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticSelection } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import { clearChats, replaceChat } from './change-chats';
import { useHistoryView } from './use-history-view';
import { useShownLines } from './use-shown-lines';
import { useShownPreview } from './use-shown-preview';
import { useVisibleThreads } from './use-visible-threads';
import {
  type AssistantTool,
  type AssistantWorkbenchOptions,
  type AssistantWorkbenchState,
  isAssistantTool,
} from './workbench-state';

/** The state of one view of the assistant. The threads are the same in all of them. */
export function useAssistantWorkbench({
  pinnedThread,
  seed,
  seedNonce,
  autoSend,
  entryLineId,
  showChips,
  onClose,
  hearsSends = false,
}: AssistantWorkbenchOptions = {}): AssistantWorkbenchState {
  const copy = useAssistantCopyTree();
  const texts = useTexts(ASSISTANT_TEXTS);
  const locale = useLocale();
  const sessionKey = useSessionIdentityKey();
  const { threads, ready } = useAssistantExtrasStore(sessionKey);
  const turns = useValue(assistantTurns);
  const models = useChatModels();
  // An index into `models`. Should that list get shorter, it can point past the end, and
  // `modelName` then falls back on the text from `copy`.
  const [modelIndex, setModelIndex] = useState(0);
  const visibleThreads = useVisibleThreads();
  const [thread, setThread] = useState<AssistantThreadId>('chat');
  const [chosenTool, setTool] = useState<AssistantTool | null>(null);

  // A pinned thread wins over the chosen one, so `setThread` changes nothing that a pinned view
  // shows.
  const activeThread = pinnedThread ?? pickAssistantThread(visibleThreads, thread);
  const showRail = !pinnedThread && showChips !== false;
  // Worked out anew on each render: a chosen tool stops counting as soon as the rail is hidden,
  // and nobody has to reset it.
  const tool = showRail ? chosenTool : null;
  const { clearFocus, showPreview, goOn, ...history } = useHistoryView({ entryLineId, sessionKey });

  // The tool has to go too, since `destination` prefers it to the thread.
  function showThread(next: AssistantThreadId): void {
    setTool(null);
    setThread(next);
    clearFocus();
  }

  const send = useAssistantSendController({
    activeThread,
    place: hearsSends ? 'overlay' : (pinnedThread ?? 'tab'),
    seed,
    seedNonce,
    autoSend: autoSend === true,
    hearsSends,
    ready,
    model: chatModelIdAt(models, modelIndex),
    sessionKey,
    // The waiting text is shown in the chat thread alone, so the view goes there first.
    onSeed: () => showThread('chat'),
  });

  const modelNames = assistantModelNames(copy, models);
  const stored = threads[activeThread];
  const lines = useShownLines({
    thread: activeThread,
    lines: linesInTurn(stored, turns, activeThread),
    waiting: activeThread === 'chat' ? send.waitingSeed : '',
  });
  // Looks for the opened message in `lines`, so it follows a reply that grows in the active
  // thread.
  const preview = useShownPreview(history.preview, lines);
  const phase = turnPhase(turns, activeThread);
  const unanswered = useUnansweredTurn(stored, turns, activeThread);

  function pickModel(index: number): void {
    hapticSelection();
    // With 3 models, 0 to 2 are taken, while 3, -1 and 1.5 leave the choice as it was.
    if (Number.isInteger(index) && index >= 0 && index < models.length) setModelIndex(index);
  }

  // An open tool is closed either way, but the focus is let go just when the text was taken.
  function sendUserText(text: string, clear: boolean): boolean {
    setTool(null);
    const isTaken = send.sendUserText(text, clear);
    if (isTaken) clearFocus();
    return isTaken;
  }

  return {
    copy,
    modelName: modelNames[modelIndex] ?? copy.assistant.modelName,
    modelIndex,
    modelNames,
    onClose,
    pickModel,
    cycleModel: () => pickModel(nextChatModelIndexIn(models.length, modelIndex)),

    destination: tool ?? activeThread,
    setDestination: (next) => (isAssistantTool(next) ? setTool(next) : showThread(next)),
    showRail,
    visibleThreads,
    activeThread,
    openHistory: showRail ? () => setTool('history') : undefined,

    ready,
    lines,
    focusLineId: history.focusLineId,
    focusNonce: history.focusNonce,

    inflight: turns.running?.thread ?? null,
    threadPending: phase === 'waiting',
    turnPhase: phase,
    unanswered,
    runSend: send.runSend,
    stopInflight: send.stopInflight,
    sendUserText,
    // An empty string that is passed in does not fall back on the draft, because `??` does so for
    // null and undefined alone. `latestDraft()` is asked at the moment of the call.
    sendDraft: (text) => sendUserText(text ?? send.latestDraft(), true),
    draft: send.draft,
    setDraft: send.setDraft,
    composerFocusNonce: history.composerFocusNonce,
    insertLocalReply: send.insertLocalReply,

    // Only made while the history is open: they would have to be made again for each piece of a reply.
    historyRows:
      tool === 'history'
        ? buildAssistantHistoryRows(texts, threads, visibleThreads, {
            isGuest: sessionKey === 'guest',
            anchorLineId: entryLineId,
            locale,
          })
        : [],
    linesOfThread: (of) => extrasWithoutShowcase(threads[of]),
    preview,
    openPreview: (line, of) => {
      // Not `showThread`, which would close the history and drop the focus. The thread has to
      // become the active one, because the preview is looked up among its lines.
      if (of) setThread(of);
      showPreview(previewSeedFromLine(copy, line));
    },
    closePreview: history.closePreview,
    // `openPreview` has already chosen the thread when it was given one, so closing the tool is
    // enough to uncover it.
    continuePreview: () => {
      setTool(null);
      goOn();
    },

    async clearCurrentHistory(): Promise<void> {
      // Ended before the wait, so that no turn is left running while the chats are cleared.
      assistantTurns.end();
      await clearChats();
    },
    startNewChat(): void {
      assistantTurns.end();
      // Not awaited: the draft is emptied and the thread shown at once, even if the old chat can
      // not be archived and its lines stay.
      void replaceChat(activeThread);
      send.setDraft('');
      showThread(activeThread);
      hapticSelection();
    },
    restoreChat(of, restored): void {
      // If the chat is still open, just show it. A reply that is being written there goes on.
      if (!isPartOf(restored, threads[of])) {
        // There is one running turn for all threads, so this ends it even when it belongs to
        // another thread than `of`.
        assistantTurns.end();
        void replaceChat(of, restored);
      }
      showThread(of);
      hapticSelection();
    },
  };
}
