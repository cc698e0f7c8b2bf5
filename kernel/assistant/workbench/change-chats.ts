/*
 * Swaps the lines of one assistant thread, or clears the chats of the whole workspace together
 * with their archive. Both paths remember the workspace bucket before they wait, and clear nothing
 * if another workspace has become current by then. Removed lines are handed to the record of
 * cleared lines before they leave the store.
 */
import {
  archiveCurrentChat,
  clearAllArchivedSessions,
  isArchived,
  loadArchivedSessions,
} from '@/kernel/assistant/history/chat-archive';
import { extrasWithoutShowcase } from '@/kernel/assistant/lines/line-makers';
import { noteClearedLines } from '@/kernel/assistant/threads/cleared-lines';
import {
  changeThread,
  loadAssistantExtras,
  threadsStore,
} from '@/kernel/assistant/threads/threads-store';
import { clearCurrentBucketAssistantExtras } from '@/kernel/assistant/threads/threads-sync';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/**
 * Replaces the lines of a thread. The old lines are archived first. If the device has no room for that, they stay,
 * since there is no other copy.
 */
export async function replaceChat(
  thread: AssistantThreadId,
  lines: readonly AssistantLine[] = [],
): Promise<void> {
  const bucket = workspaceCacheBucket();
  const present = extrasWithoutShowcase(threadsStore.get().threads[thread]);
  const stays = new Set(lines.map(({ id }) => id));
  // Only a line that vanishes makes archiving necessary. With a and b present and a, b, c as the
  // new lines, nothing is lost and the archive isn't touched.
  const loses = present.some(({ id }) => !stays.has(id));
  if (loses && !(await isSafe(thread, present))) {
    showToast(textsNow().common.entryNotKept, { type: 'warning' });
    return;
  }
  if (!stillCurrentWorkspace(bucket)) return;
  void noteClearedLines(present.filter(({ id }) => !stays.has(id)));
  // Lines that were still being loaded are not in the archive, so they must stay.
  const replaced = new Set([...stays, ...present.map(({ id }) => id)]);
  // The updater works on the newest lines, not on those read before the wait. With a and b
  // present, b as the new line and c loaded meanwhile, the result is c, then b.
  changeThread(thread, (newest) => [...newest.filter(({ id }) => !replaced.has(id)), ...lines]);
}

async function isSafe(thread: AssistantThreadId, chat: readonly AssistantLine[]): Promise<boolean> {
  // A chat in which the user never spoke may go without a copy. Otherwise a null from archiving is
  // accepted only if the chat is in the archive already.
  const wasAsked = chat.some(({ role }) => role === 'user');
  return !wasAsked || (await archiveCurrentChat(thread, chat)) !== null || isArchived(chat);
}

export async function clearChats(): Promise<void> {
  const bucket = workspaceCacheBucket();
  const threads = Object.values(await loadAssistantExtras());
  const archived = (await loadArchivedSessions()).map(({ lines }) => lines);
  if (!stillCurrentWorkspace(bucket)) return;
  await noteClearedLines([...threads, ...archived].flat());
  await clearCurrentBucketAssistantExtras();
  await clearAllArchivedSessions();
}
