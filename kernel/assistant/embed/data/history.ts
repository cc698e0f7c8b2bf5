import type {
  AssistantHistoryRow,
  MessagePreview,
} from '@/kernel/assistant/history/history-records';
import { historyRowsOf } from '@/kernel/assistant/history/history-rows';
import { previewSeedFromLine as previewOf } from '@/kernel/assistant/history/message-preview';
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import type {
  AssistantExtras,
  AssistantLine,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { readBlockList } from './block-envelope';

// The same functions as in the app's own history, but with the kit's texts and its way of reading blocks.

export function buildKitHistoryRows(
  copy: AssistantCopyTree,
  extras: AssistantExtras,
  threads: readonly AssistantThreadId[],
): AssistantHistoryRow[] {
  return historyRowsOf(copy, extras, threads, readBlockList);
}

export function kitPreviewSeed(
  copy: AssistantCopyTree,
  line: AssistantLine,
  next?: AssistantLine,
): MessagePreview {
  return previewOf(copy, line, next, readBlockList);
}

/** The preview of a whole turn is that of its first line, which includes the reply. */
export const previewSeedFromTurn = kitPreviewSeed;
