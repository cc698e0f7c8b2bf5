import { archivedSessions } from '@/kernel/assistant/history/chat-archive';
import { boundThread } from '@/kernel/assistant/lines/keep-extras';
import {
  assistantLineRetryDue,
  clearAssistantLineStranded,
  forgetStrandedBut,
  isAssistantLineStranded,
  isLocalAssistantLineId,
  markAssistantLineOversize,
  markAssistantLineStranded,
} from '@/kernel/assistant/lines/line-landings';
import {
  type AssistantLine,
  type AssistantThreadId,
  THREAD_IDS,
} from '@/kernel/bff/threads/assistant-line';
import { threadRowMisfit } from '@/kernel/bff/threads/line-size';
import { postWorkspaceThread } from '@/kernel/bff/threads/threads-api';
import { inOneTab } from '@/kernel/platform/one-tab';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createLandedIds } from '@/kernel/workspace/landed-ids';
import { changeThreads, readStoredThreads } from './threads-store';

const landed = createLandedIds();

/** A line's id in the workspace, as far as it is known. */
export const landedLineId = landed.idOf;
export const resetThreadPosts = landed.reset;

/**
 * Sends lines that were made on this device, one after the other. Lines of a chat are not sent. If the answer for a
 * line got lost, the line is sent again only if `repeats` is true, that is, if the workspace is known not to have it.
 * Otherwise it would be stored twice.
 */
export function postUnsyncedLines(repeats: boolean): Promise<void> {
  // All tabs have the same lines, so only one tab at a time may send them. Otherwise they would be stored several
  // times.
  return inOneTab('assistant.lines', () => postLines(repeats));
}

async function postLines(repeats: boolean): Promise<void> {
  const bucket = workspaceCacheBucket();
  const threads = await readStoredThreads();
  if (!stillCurrentWorkspace(bucket)) return;
  forgetStrandedBut(new Set(THREAD_IDS.flatMap((thread) => threads[thread].map(({ id }) => id))));
  for (const thread of THREAD_IDS) {
    for (const line of threads[thread]) {
      if (!isSignedIn() || !stillCurrentWorkspace(bucket)) return;
      if (!isLocalAssistantLineId(line.id)) continue;
      if (repeats || !isAssistantLineStranded(line.id)) await postLine(thread, line);
    }
  }
}

async function postLine(threadId: AssistantThreadId, line: AssistantLine): Promise<void> {
  const known = landed.idOf(line.id);
  // The line was sent before and then archived. Now that it is back, it only needs its new id.
  if (known !== line.id) return renameLine(threadId, line.id, { id: known });
  const write = { ...line, threadId };
  if (line.text.trim() === '') return;
  if (threadRowMisfit(write)) return markAssistantLineOversize(line.id);
  if (!assistantLineRetryDue(line.id) || !landed.begin(line.id)) return;
  const bucket = workspaceCacheBucket();
  const posted = await postWorkspaceThread(write);
  if (!stillCurrentWorkspace(bucket)) return;
  if (!posted) {
    landed.end(line.id);
    return markAssistantLineStranded(line.id);
  }
  clearAssistantLineStranded(line.id);
  const row = posted.line;
  // The line was stored, but its new id could not be read. When the workspace is read next, the line is recognized by
  // its text.
  landed.end(line.id, row?.id ?? line.id);
  // Store the new id before the next tab gets its turn, so that it doesn't send the line again.
  if (row) await renameLine(threadId, line.id, row);
}

async function renameLine(
  thread: AssistantThreadId,
  localId: string,
  { id, blocks, at }: Pick<AssistantLine, 'id' | 'blocks' | 'at'>,
): Promise<void> {
  const bucket = workspaceCacheBucket();
  const renamed = (line: AssistantLine): AssistantLine =>
    line.id === localId ? { ...(at && { at }), ...line, id, ...(blocks && { blocks }) } : line;
  await changeThreads((threads) => ({
    ...threads,
    [thread]: boundThread(threads[thread].map(renamed)),
  }));
  // A chat is known by its ids. If it was archived with the old one, it would be listed twice once it is taken up again.
  await archivedSessions.change(
    (sessions) =>
      sessions.some(({ lines }) => lines.some((line) => line.id === localId))
        ? sessions.map((session) => ({ ...session, lines: session.lines.map(renamed) }))
        : null,
    { bucket, tellUser: false },
  );
}
