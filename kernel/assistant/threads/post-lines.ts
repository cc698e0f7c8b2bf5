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
 * Posts what was made on the device, one line after the other. Lines of chat turns stay here. One whose answer got lost
 * is posted again only where `repeats` says that the workspace lacks it: else it would be there twice, for good.
 */
export function postUnsyncedLines(repeats: boolean): Promise<void> {
  // All tabs hold the same lines: together they would post each of them several times, for good.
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
  // It comes from an archived chat.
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
  // Stored under an id that did not come back: the next hydrate knows the line by its words.
  landed.end(line.id, row?.id ?? line.id);
  // The next tab must find it under its new id.
  if (row) await renameLine(threadId, line.id, row);
}

function renameLine(
  thread: AssistantThreadId,
  localId: string,
  { id, blocks, at }: Pick<AssistantLine, 'id' | 'blocks' | 'at'>,
): Promise<void> {
  const renamed = (line: AssistantLine): AssistantLine =>
    line.id === localId ? { ...(at && { at }), ...line, id, ...(blocks && { blocks }) } : line;
  return changeThreads((threads) => ({
    ...threads,
    [thread]: boundThread(threads[thread].map(renamed)),
  }));
}
