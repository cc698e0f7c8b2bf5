import { createContext, type ReactNode, use } from 'react';
import type {
  AssistantHistoryRow,
  MessagePreview,
} from '@/kernel/assistant/history/history-records';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { withoutNone } from '@/kernel/net/fields';

/** What the composer lends to what a host draws around its field. */
export interface DockTrayState {
  draft: string;
  /** The tray is open. */
  visible: boolean;
  onClose: () => void;
  /** Shows a reply that was made on the device. */
  onLocalReply?: (text: string) => void;
  /** Sends the text, or else the draft; while a reply runs it stops that. */
  onSend: (text?: string) => void;
}

export interface PreviewSlotState {
  visible: boolean;
  preview: MessagePreview | null;
  continueLabel: string;
  onClose: () => void;
  onContinue: () => void;
  onSendText: (text: string) => void;
}

export interface HistorySlotState {
  rows: readonly AssistantHistoryRow[];
  /** Without the built-in lines. */
  linesOfThread: (thread: AssistantThreadId) => readonly AssistantLine[];
  onClose: () => void;
  onOpenRow: (row: AssistantHistoryRow) => void;
}

/** What a host draws in place of the kit, or beside it. Where it names nothing, the kit draws its own. */
export interface AssistantSlots {
  /** The whole content of a bubble. */
  renderContent?: (line: AssistantLine) => ReactNode;
  /** Below the content of a reply. */
  renderEmbeds?: (line: AssistantLine) => ReactNode;
  renderPreview?: (state: PreviewSlotState) => ReactNode;
  renderHistory?: (state: HistorySlotState) => ReactNode;
  renderComposerLead?: (state: DockTrayState) => ReactNode;
  renderComposerActions?: (state: DockTrayState) => ReactNode;
  renderDockExtra?: (state: DockTrayState) => ReactNode;
}

const NO_SLOTS: AssistantSlots = {};

const SlotsContext = createContext(NO_SLOTS);

interface AssistantSlotsProviderProps {
  slots?: AssistantSlots | null;
  children?: ReactNode;
}

/** Lays a host's slots over those that hold around it. */
export function AssistantSlotsProvider({ slots, children }: AssistantSlotsProviderProps) {
  const around = useKitSlots();
  return (
    <SlotsContext value={slots ? { ...around, ...withoutNone(slots) } : around}>
      {children}
    </SlotsContext>
  );
}

export function useKitSlots(): AssistantSlots {
  return use(SlotsContext);
}
