/*
 * Turns the view model's threads into history rows and gives them to the host's renderer if there
 * is one, else to the kit's section.
 */
import { buildKitHistoryRows } from '@/kernel/assistant/embed/data/history';
import { KitHistorySection } from '@/kernel/assistant/embed/views/history-section';
import { useAssistantRuntime } from '@/kernel/assistant/kit/providers/runtime';
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import type { AssistantWorkbenchModel } from './use-workbench';

interface AssistantHistoryPaneProps {
  vm: AssistantWorkbenchModel;
  onClose: () => void;
}

/** The turns of all threads, as the host draws them or else the kit. */
export function AssistantHistoryPane({ vm, onClose }: AssistantHistoryPaneProps) {
  const { haptic } = useAssistantRuntime();
  const { renderHistory } = useKitSlots();
  const { linesOfThread, openHistoryRow } = vm;
  // Built before the choice, so a host's renderer gets the same rows as the kit.
  const rows = buildKitHistoryRows(vm.copy, vm.threads, vm.visibleThreads);
  // Closing the history and opening a row are handed to the host's renderer alone; the kit's
  // section gets the haptic callback in their place.
  if (renderHistory) {
    return renderHistory({ rows, linesOfThread, onClose, onOpenRow: openHistoryRow });
  }
  return <KitHistorySection rows={rows} linesOfThread={linesOfThread} onHaptic={haptic} />;
}
