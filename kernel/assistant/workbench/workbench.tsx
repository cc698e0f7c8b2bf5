import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AssistantDock } from '@/kernel/assistant/dock/dock';
import { AssistantHistorySection } from '@/kernel/assistant/history/history-section';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { MessagePreviewSheet } from '@/kernel/assistant/preview/message-preview-sheet';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import { AssistantThreadList } from '@/kernel/assistant/thread/thread-list';
import { UnansweredNote } from '@/kernel/assistant/thread/unanswered-note';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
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
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const isTight = useKeyboardInset() > 0 || isLow;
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
          isLow={isLow}
          onClose={state.onClose}
          onCycleModel={state.cycleModel}
          onOpenHistory={state.openHistory}
          onOpenComputeHistory={openAllUsage}
          onNewChat={state.startNewChat}
        />
        {state.showRail && !isTight && (
          <AssistantSectionRail
            threads={state.visibleThreads}
            value={destination}
            onChange={state.setDestination}
          />
        )}
        {destination === state.activeThread && (
          <Conversation state={state} isTight={isTight} isLow={isLow} onOpenUsage={openUsage} />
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
  /** The keyboard, or the window, leaves little room. */
  isTight: boolean;
  isLow: boolean;
  onOpenUsage: (appId?: string, title?: string) => void;
}

/** One thread, and what there is to write in it. */
function Conversation({ state, isTight, isLow, onOpenUsage }: ConversationProps) {
  const { activeThread, copy, ready, unanswered } = state;
  const isBusy = state.inflight !== null;
  const isRefining = useRefinePhase();
  return (
    <>
      {!isTight && (
        <AppContextBanner
          onSend={(text) => state.sendUserText(text, false)}
          onOpenComputeHistory={onOpenUsage}
        />
      )}
      <AssistantThreadList
        // When the stored lines have been read, the list is created anew, so that it opens at its end.
        key={`${activeThread} ${ready}`}
        lines={state.lines}
        phase={state.turnPhase}
        unanswered={unanswered}
        focusLineId={state.focusLineId ?? undefined}
        focusNonce={state.focusNonce}
        pending={state.threadPending}
        pendingText={isRefining ? copy.refine.working : undefined}
        onPreviewLine={state.openPreview}
        onOpenComputeLedger={onOpenUsage}
      />
      {unanswered && (
        <UnansweredNote turn={unanswered} busy={isBusy} onRetry={() => state.runSend(unanswered)} />
      )}
      <AssistantDock
        draft={state.draft}
        busy={isBusy}
        isLow={isLow}
        focusNonce={state.composerFocusNonce}
        onChangeDraft={state.setDraft}
        onSend={state.sendDraft}
        onStop={state.stopInflight}
        onLocalReply={state.insertLocalReply}
      />
    </>
  );
}

/** A phone held sideways, or a browser that shrinks for its keyboard: all but the messages and the field steps aside. */
const LOW_WINDOW = 500;

const styles = StyleSheet.create({
  body: {
    flex: 1,
    minHeight: 160,
    gap: space.sm,
    // The dot on the header's mark reaches a little above it.
    paddingTop: 3,
    // A finger may miss the outer buttons a little. If that part were cut off, the whole screen could slip by it.
    marginHorizontal: -space.xs,
    paddingHorizontal: space.xs,
    overflow: 'hidden',
  },
});
