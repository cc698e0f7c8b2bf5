import {
  archiveCurrentChat,
  clearAllArchivedSessions,
  isArchived,
} from '@/kernel/assistant/history/chat-archive';
import { extrasWithoutShowcase } from '@/kernel/assistant/lines/line-makers';
import { changeThread, threadsStore } from '@/kernel/assistant/threads/threads-store';
import { clearCurrentBucketAssistantExtras } from '@/kernel/assistant/threads/threads-sync';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { mergeById } from '@/kernel/workspace/merge-by-id';

/** Gives the thread other lines. Those that it would lose become an archived chat. */
export function replaceChat(thread: AssistantThreadId, lines: readonly AssistantLine[] = []): void {
  const present = extrasWithoutShowcase(threadsStore.get().threads[thread]);
  const stays = new Set(lines.map(({ id }) => id));
  if (present.some(({ id }) => !stays.has(id))) void archive(thread, present);
  // What the device has not given yet is in no archive, and must not go with the rest.
  const replaced = new Set([...stays, ...present.map(({ id }) => id)]);
  changeThread(thread, (newest) => [...newest.filter(({ id }) => !replaced.has(id)), ...lines]);
}

/** A chat that the device could not take into the archive comes back: it stands nowhere else. */
async function archive(thread: AssistantThreadId, chat: readonly AssistantLine[]): Promise<void> {
  const bucket = workspaceCacheBucket();
  await archiveCurrentChat(thread, chat);
  const wasAsked = chat.some(({ role }) => role === 'user');
  if (!wasAsked || isArchived(chat) || !stillCurrentWorkspace(bucket)) return;
  changeThread(thread, (lines) => mergeById(chat, lines));
}

export async function clearChats(): Promise<void> {
  await clearCurrentBucketAssistantExtras();
  await clearAllArchivedSessions();
}
