/*
 * Puts the assistant together: header, rail, body, preview and toasts, all fed by one view model
 * from useKitWorkbench. The outer component sets up features and toasts and remounts the inner one
 * when the account changes. Inside, the rail's destination decides the body: a tool item shows the
 * tool pane, while anything else shows the conversation, or the history when there are no rail
 * items. Rail and view model are tied together in both directions, through railThread and
 * onThread, so a change of thread has to go through the view model.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KitToastHost } from '@/kernel/assistant/embed/ui/toast-host';
import { KitMessagePreviewSheet } from '@/kernel/assistant/embed/views/message-preview-sheet';
import { AssistantChipRail } from '@/kernel/assistant/embed/views/thread-rail';
import {
  type AssistantFeaturePatch,
  AssistantFeaturesProvider,
  useAssistantFeatures,
} from '@/kernel/assistant/kit/providers/features';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { AssistantToastProvider } from '@/kernel/assistant/kit/ui/toast-context';
import { KitHeader } from '@/kernel/assistant/kit/views/assistant-header';
import { KitSectionRail } from '@/kernel/assistant/kit/views/section-rail';
import { type Cell, createCell } from '@/kernel/signals/cell';
import { AssistantConversationPane, type ConversationInputs } from './conversation-pane';
import {
  type DestinationOptions,
  isAssistantThreadId,
  isThreadRailItem,
  useWorkbenchDestination,
} from './destination';
import { AssistantHistoryPane } from './history-pane';
import { AssistantToolPane, type ToolInputs } from './tool-pane';
import { useKitWorkbench, type WorkbenchOptions } from './use-workbench';

interface ViewProps
  extends Pick<WorkbenchOptions, 'autoSend' | 'seed'>,
    ConversationInputs,
    ToolInputs,
    Omit<DestinationOptions, 'items'> {
  /** Threads and tools to choose from, in place of the four threads. */
  railItems?: DestinationOptions['items'];
  /** Without it there is no close button. */
  onClose?: () => void;
}

export interface AssistantWorkbenchProps extends ViewProps {
  features?: AssistantFeaturePatch;
  preset?: string;
}

/** The whole assistant in one view, which fills its parent. */
export function KitWorkbench({ features, preset, ...view }: AssistantWorkbenchProps) {
  const { identityKey } = useAssistantRuntime();
  // Lives above the keyed view on purpose. The remount for a new account drops the view's state
  // but not this cell, so a seed that was already sent is still known and isn't sent again in the
  // next account's name.
  const [sentSeed] = useState(() => createCell(''));
  return (
    <AssistantFeaturesProvider features={features} preset={preset}>
      <AssistantToastProvider>
        {/* Nothing of one account is left for the next. */}
        <AssistantWorkbenchView key={identityKey} {...view} sentSeed={sentSeed} />
      </AssistantToastProvider>
    </AssistantFeaturesProvider>
  );
}

function AssistantWorkbenchView({
  seed,
  sentSeed,
  autoSend,
  onClose,
  railItems,
  destination: given,
  defaultDestination,
  onDestinationChange,
  renderTool,
  onSubmitFeedback,
  ...conversation
}: ViewProps & { sentSeed: Cell<string> }) {
  const features = useAssistantFeatures();
  const { renderPreview } = useKitSlots();
  const styles = stylesOf(useAssistantTheme());
  // Turning threads off takes the host's rail away as well. There is no item then, and the code
  // below falls back to the plain conversation with its own history.
  const items = features.threads ? railItems : undefined;
  const { item, setValue } = useWorkbenchDestination({
    items,
    destination: given,
    defaultDestination,
    onDestinationChange,
  });

  // Both checks are needed: an item of kind tool may carry a thread's id, and an item of kind
  // thread may carry an id that is no known thread. Either one leaves railThread undefined.
  const railThread = isAssistantThreadId(item?.id) && isThreadRailItem(item) ? item.id : undefined;
  const vm = useKitWorkbench({
    seed,
    sentSeed,
    autoSend,
    railThread,
    onThread: items && setValue,
  });

  // With rail items, leaving the history means going somewhere else on the rail: to the first
  // thread, or to the first item if there is no thread. Items of tool T and thread A lead to A; T
  // alone leads to T. Without items the view model just closes it.
  function closeHistory(): void {
    const next = items?.find(isThreadRailItem) ?? items?.[0];
    if (next) setValue(next.id);
    else vm.closeHistory();
  }

  const history = <AssistantHistoryPane vm={vm} onClose={closeHistory} />;
  // Shared by the host's preview and the kit's sheet, so both close and continue in the same way.
  const preview = {
    visible: vm.preview !== null,
    preview: vm.preview,
    continueLabel: vm.copy.assistant.previewContinue,
    onClose: vm.closePreview,
    onContinue: vm.continuePreview,
  };

  function body() {
    if (item && !isThreadRailItem(item)) {
      return (
        <AssistantToolPane
          id={item.id}
          history={history}
          renderTool={renderTool}
          onSubmitFeedback={onSubmitFeedback}
        />
      );
    }
    // Reached with a thread item or none. With an item the history is left to the tool pane, so
    // the view model's own open state counts just when there is no item.
    if (!item && features.history && vm.historyOpen) return history;
    return (
      <AssistantConversationPane
        {...conversation}
        vm={vm}
        showPreview={features.preview || renderPreview !== undefined}
      />
    );
  }

  // The header follows the same rule as the body: once an item is chosen, it gets no history
  // toggle and shows the history as closed.
  return (
    <View style={styles.column}>
      <KitHeader
        connected={conversation.connected}
        modelName={vm.modelName}
        modelIndex={vm.modelIndex}
        onCycleModel={vm.cycleModel}
        onSelectModel={vm.selectModel}
        historyOpen={!item && vm.historyOpen}
        onOpenHistory={!item && features.history ? vm.toggleHistory : undefined}
        onClose={onClose}
      />
      {item && items ? (
        <KitSectionRail
          items={items}
          value={item.id}
          onChange={(id) => (isAssistantThreadId(id) ? vm.setThread(id) : setValue(id))}
        />
      ) : (
        features.threads && (
          <AssistantChipRail
            value={vm.activeThread}
            visibleThreads={vm.visibleThreads}
            onChange={vm.setThread}
          />
        )
      )}
      <View style={styles.body}>{body()}</View>
      {renderPreview
        ? renderPreview({
            ...preview,
            // Offered to a host's preview alone. The preview is closed first, so that it doesn't
            // stand over the thread into which the text is sent.
            onSendText(text) {
              vm.closePreview();
              vm.sendUserText(text, false);
            },
          })
        : features.preview && <KitMessagePreviewSheet {...preview} />}
      <KitToastHost />
    </View>
  );
}

/**
 * The body's minHeight of 0 lets it shrink below the height of its content on the web, so a long
 * thread scrolls inside it and doesn't push the column past its parent.
 */
const stylesOf = assistantStyles(({ space }) => ({
  column: { flex: 1, gap: space.sm, minHeight: 240 },
  body: { flex: 1, minHeight: 0, gap: space.sm },
}));
