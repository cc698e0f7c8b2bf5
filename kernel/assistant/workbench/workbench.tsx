import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AssistantDock } from '@/kernel/assistant/dock/dock';
import { AssistantHistorySection } from '@/kernel/assistant/history/history-section';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantChatRetry } from '@/kernel/assistant/kit/views/chat-retry';
import { MessagePreviewSheet } from '@/kernel/assistant/preview/message-preview-sheet';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import { AssistantThreadList } from '@/kernel/assistant/thread/thread-list';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { hapticLight } from '@/kernel/platform/haptics';
import { space } from '@/kernel/ui/theme/tokens';
import { ComputeHistorySheet } from '@/kernel/wallet/history-sheet/compute-history-sheet';
import { AppContextBanner } from './app-context-banner';
import { AssistantFeedbackSection } from './feedback-section';
import { AssistantHeader } from './header';
import { AssistantHostProvider } from './host-provider';
import { AssistantMoreSection } from './more-section';
import { AssistantSectionRail } from './section-rail';
import { useAssistantSlots } from './use-assistant-slots';
import { useAssistantWorkbench } from './use-workbench';
import type { AssistantWorkbenchOptions, AssistantWorkbenchState } from './workbench-state';

/** The assistant's whole body, for a tab, a screen of its own and the overlay. */
export function AssistantWorkbench(options: AssistantWorkbenchOptions) {
  return (
    <AssistantHostProvider>
      <AssistantWorkbenchBody {...options} />
    </AssistantHostProvider>
  );
}

/** Whose use of credits is looked at; without an id that of everything. */
interface UsageTarget {
  appId?: string;
  title?: string;
}

function AssistantWorkbenchBody(options: AssistantWorkbenchOptions) {
  const state = useAssistantWorkbench(options);
  const { copy, destination, preview } = state;
  const isTyping = useKeyboardInset() > 0;
  const [usage, setUsage] = useState<UsageTarget>({});
  const [showsUsage, setShowsUsage] = useState(false);
  const slots = useAssistantSlots({
    busy: state.inflight !== null,
    onSendText: (text) => void state.sendUserText(text, false),
  });

  function openUsage(appId?: string, title?: string): void {
    setUsage({ appId, title: title ?? copy.assistant.title });
    setShowsUsage(true);
  }
  const openAllUsage = () => openUsage();

  return (
    <AssistantSlotsProvider slots={slots}>
      <View style={styles.body}>
        <AssistantHeader
          modelName={state.modelName}
          onClose={state.onClose}
          onCycleModel={state.cycleModel}
          onOpenHistory={state.openHistory}
          onOpenComputeHistory={openAllUsage}
          onNewChat={state.startNewChat}
        />
        {state.showRail && !isTyping && (
          <AssistantSectionRail
            threads={state.visibleThreads}
            value={destination}
            onChange={state.setDestination}
          />
        )}
        {destination === state.activeThread && (
          <Conversation state={state} isTyping={isTyping} onOpenUsage={openUsage} />
        )}
        {destination === 'history' && (
          <AssistantHistorySection
            rows={state.historyRows}
            linesOfThread={state.linesOfThread}
            onOpenComputeHistory={openAllUsage}
            onClearHistory={state.clearCurrentHistory}
            onContinueChat={state.restoreChat}
          />
        )}
        {destination === 'feedback' && <AssistantFeedbackSection />}
        {destination === 'more' && <AssistantMoreSection />}
      </View>
      <MessagePreviewSheet
        visible={preview !== null}
        preview={preview}
        continueLabel={copy.assistant.previewContinue}
        onClose={state.closePreview}
        onContinue={state.continuePreview}
        onSendText={(text) => {
          state.closePreview();
          state.sendUserText(text, false);
        }}
      />
      <ComputeHistorySheet
        visible={showsUsage}
        onClose={() => setShowsUsage(false)}
        initialAppId={usage.appId}
        currentAppTitle={usage.title}
      />
    </AssistantSlotsProvider>
  );
}

interface ConversationProps {
  state: AssistantWorkbenchState;
  /** The keyboard leaves little room. */
  isTyping: boolean;
  onOpenUsage: (appId?: string, title?: string) => void;
}

/** One thread, and what there is to write in it. */
function Conversation({ state, isTyping, onOpenUsage }: ConversationProps) {
  const { activeThread, copy, ready, unanswered } = state;
  const isBusy = state.inflight !== null;
  const isRefining = useRefinePhase();
  return (
    <>
      {!isTyping && (
        <AppContextBanner
          onSend={(text) => state.sendUserText(text, false)}
          onOpenComputeHistory={onOpenUsage}
        />
      )}
      <AssistantThreadList
        // What the device has kept comes all at once: the list begins anew with it, at its end.
        key={`${activeThread} ${ready}`}
        lines={state.lines}
        phase={state.turnPhase}
        focusLineId={state.focusLineId ?? undefined}
        focusNonce={state.focusNonce}
        pending={state.threadPending}
        pendingText={isRefining ? copy.refine.working : undefined}
        onPreviewLine={state.openPreview}
        onOpenComputeLedger={onOpenUsage}
      />
      {unanswered?.thread === activeThread && (
        <AssistantChatRetry
          busy={isBusy}
          error={unanswered.error}
          onHaptic={hapticLight}
          onRetry={() => state.runSend(unanswered)}
        />
      )}
      <AssistantDock
        draft={state.draft}
        busy={isBusy}
        focusNonce={state.composerFocusNonce}
        onChangeDraft={state.setDraft}
        onSend={state.sendDraft}
        onStop={state.stopInflight}
        onLocalReply={state.insertLocalReply}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The dot on the header's mark reaches a little above it.
  body: { flex: 1, minHeight: 240, gap: space.sm, paddingTop: 3, overflow: 'hidden' },
});
