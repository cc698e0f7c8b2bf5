import type { TurnPhase, UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import type {
  AssistantHistoryRow,
  MessagePreview,
} from '@/kernel/assistant/history/history-records';
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

/** What stands in the rail beside the threads, in this order. */
export const ASSISTANT_TOOLS = ['history', 'feedback', 'more'] as const;

export type AssistantTool = (typeof ASSISTANT_TOOLS)[number];
export type AssistantDestination = AssistantThreadId | AssistantTool;

export function isAssistantTool(value: unknown): value is AssistantTool {
  return (ASSISTANT_TOOLS as readonly unknown[]).includes(value);
}

export interface AssistantWorkbenchOptions {
  /** Shows this thread and no other. */
  pinnedThread?: AssistantThreadId;
  /** Stands in the composer, or is sent at once with `autoSend`. */
  seed?: string;
  /** Each new number hands the text over again, even if it is the same text. */
  seedNonce?: number;
  autoSend?: boolean;
  /** The line that somebody came for. */
  entryLineId?: string;
  /** False hides the rail. */
  showChips?: boolean;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** Sends what other screens say while the assistant is open. For the overlay alone, or a text is sent twice. */
  hearsSends?: boolean;
}

/** All that a view of the assistant shows and does. */
export interface AssistantWorkbenchState {
  copy: AssistantCopyTree;
  modelName: string;
  modelIndex: number;
  /** What there is to choose from, in the order of their indexes. */
  modelNames: readonly string[];
  onClose?: () => void;
  cycleModel: () => void;
  pickModel: (index: number) => void;

  destination: AssistantDestination;
  setDestination: (destination: AssistantDestination) => void;
  showRail: boolean;
  /** In the order of the rail. */
  visibleThreads: readonly AssistantThreadId[];
  activeThread: AssistantThreadId;
  /** Absent without a rail. */
  openHistory?: () => void;

  /** False until the device has given what it holds. */
  ready: boolean;
  /** Of the active thread, with the built-in ones above. */
  lines: readonly AssistantLine[];
  focusLineId: string | null;
  focusNonce: number;

  /** The thread whose reply is being written. */
  inflight: AssistantThreadId | null;
  /** The active thread waits for the first words of a reply. */
  threadPending: boolean;
  turnPhase: TurnPhase;
  /** The last question of the active thread, when it has no whole reply. */
  unanswered: UnansweredTurn | null;
  /** Asks once more for the reply that failed. */
  runSend: (unanswered: UnansweredTurn) => void;
  stopInflight: () => void;
  /** Whether the text was taken. If not, the user has been told why. */
  sendUserText: (text: string, clear: boolean) => boolean;
  /** Sends the draft when no text is given. */
  sendDraft: (text?: string) => boolean;
  draft: string;
  /** Takes a text, or what makes one of the newest draft. */
  setDraft: (draft: string | ((draft: string) => string)) => void;
  /** Each new number puts the focus into the composer. */
  composerFocusNonce: number;
  /** Puts a reply that was made on the device into the thread. */
  insertLocalReply: (text: string) => void;

  historyRows: readonly AssistantHistoryRow[];
  linesOfThread: (thread: AssistantThreadId) => readonly AssistantLine[];
  preview: MessagePreview | null;
  openPreview: (line: AssistantLine, thread?: AssistantThreadId) => void;
  closePreview: () => void;
  /** Goes on from the previewed line in its thread. */
  continuePreview: () => void;

  clearCurrentHistory: () => Promise<void>;
  startNewChat: () => void;
  restoreChat: (thread: AssistantThreadId, lines: readonly AssistantLine[]) => void;
}
