/*
 * Lays out the active thread between an optional banner about the host's page and the composer,
 * with a retry notice in between while a question stands unanswered. The lines, the draft and the
 * progress of a reply come from the view model, and what the user does goes back to it. The host's
 * own inputs are passed on to the parts that use them.
 */
import { use } from 'react';
import { AssistantEmbedContext } from '@/kernel/assistant/embed/providers/embed-state';
import { KitDock } from '@/kernel/assistant/embed/views/assistant-dock';
import { AssistantThread } from '@/kernel/assistant/embed/views/assistant-thread';
import type { DockMedia } from '@/kernel/assistant/embed/views/dock-tools';
import type { AssistantPrinciple } from '@/kernel/assistant/kit/data/showcase';
import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import type { AssistantPageContext } from '@/kernel/assistant/kit/providers/page-context';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { AssistantChatRetry } from '@/kernel/assistant/kit/views/chat-retry';
import { AssistantContextBanner } from '@/kernel/assistant/kit/views/context-banner';
import type { AssistantWorkbenchModel } from './use-workbench';

export interface ConversationInputs {
  connected?: boolean;
  /** The page to talk about, in place of the one that the embed was opened with. */
  context?: AssistantPageContext;
  /** Takes the questions of that page; else they are sent into the thread. */
  onSend?: (text: string) => boolean | undefined;
  /** What is being done for the reply that is awaited. */
  pendingText?: string;
  principleItems?: readonly AssistantPrinciple[];
  onOpenVoice?: (draft: string) => void;
  onPickMedia?: (kind: DockMedia) => void;
}

interface AssistantConversationPaneProps extends ConversationInputs {
  /**
   * The model is made by the workbench and shared with its header and history, so this pane must
   * not create one of its own.
   */
  vm: AssistantWorkbenchModel;
  /** A line can be opened in full. */
  showPreview: boolean;
}

/** The active thread and its composer. */
export function AssistantConversationPane({
  vm,
  showPreview,
  connected,
  context,
  onSend,
  pendingText,
  principleItems,
  onOpenVoice,
  onPickMedia,
}: AssistantConversationPaneProps) {
  const { haptic } = useAssistantRuntime();
  const { contextBanner } = useAssistantFeatures();
  // Read straight from the context and used with optional chaining, because a workbench may also
  // be rendered outside an embed. The banner then has the context prop alone to go by.
  const embed = use(AssistantEmbedContext);
  const { unanswered, activeThread } = vm;
  // True for as long as a request is in flight, whether the reply is still awaited or already
  // streaming. The thread below tells those two apart by phase; the composer and the retry need
  // just this one flag.
  const busy = vm.inflight !== null;
  // The thread is keyed by its id, so switching threads mounts a new list, and local state of the
  // old one isn't carried over. The composer has no such key and stays mounted, with its draft
  // held in the view model.
  return (
    <>
      {contextBanner && (
        <AssistantContextBanner
          context={context ?? embed?.context}
          onSend={onSend ?? ((text) => vm.sendUserText(text, false))}
        />
      )}
      <AssistantThread
        key={activeThread}
        lines={vm.lines}
        pending={vm.phase === 'waiting'}
        pendingText={pendingText}
        streaming={vm.phase === 'streaming'}
        focusLineId={vm.focusLineId}
        focusNonce={vm.focusNonce}
        principleItems={principleItems}
        onPreviewLine={showPreview ? vm.openPreview : undefined}
      />
      {unanswered && (
        <AssistantChatRetry
          busy={busy}
          error={unanswered.error ?? vm.copy.assistant.resendNotice}
          onHaptic={haptic}
          onRetry={() => vm.runSend(unanswered)}
        />
      )}
      <KitDock
        draft={vm.draft}
        busy={busy}
        connected={connected}
        modelName={vm.modelName}
        focusNonce={vm.composerFocusNonce}
        onChangeDraft={vm.setDraft}
        onSend={vm.sendDraft}
        onStop={vm.stopInflight}
        onHaptic={haptic}
        onPickMedia={onPickMedia}
        onOpenVoice={onOpenVoice}
        onLocalReply={vm.insertLocalReply}
      />
    </>
  );
}
