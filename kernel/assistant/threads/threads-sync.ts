import {
  assistantLineNextRetryIn,
  postponeAssistantLines,
  resetAssistantLineLandings,
} from '@/kernel/assistant/lines/line-landings';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { hydrateAssistantExtrasFromWorkspace } from './hydrate-threads';
import { postUnsyncedLines, resetThreadPosts } from './post-lines';
import { clearThreads, subscribeStoredThreads } from './threads-store';

let timer: ReturnType<typeof setTimeout> | undefined;
/** True once the workspace has been read. Before that it isn't known which lines it already has. */
let mayPost = false;
let hasHydrated = false;
/**
 * True right after the workspace has been read. A line that is missing there has not arrived, and can be sent again.
 */
let mayRepeat = false;

/** Keeps the conversations of an account in step with its workspace. */
export const bindAssistantExtrasCloudSync = createOnce(() => {
  subscribeAccountChange(() => {
    clearTimeout(timer);
    mayPost = false;
    hasHydrated = false;
    resetAssistantLineLandings();
    void hydrateThenPost();
  });
  subscribeOnlineReturn(() => {
    if (!hasHydrated) void hydrateThenPost();
  });
  subscribeStoredThreads(() => void post(true));
  void hydrateThenPost();
});

/** On this device: what the workspace keeps comes back. */
export async function clearCurrentBucketAssistantExtras(): Promise<void> {
  await clearThreads();
  resetThreadPosts();
  resetAssistantLineLandings();
}

async function hydrateThenPost(): Promise<void> {
  const bucket = workspaceCacheBucket();
  // Stop sending while the workspace is being read. Otherwise another change could send lines again whose answer got
  // lost.
  mayPost = false;
  const threads = await hydrateAssistantExtrasFromWorkspace();
  if (!stillCurrentWorkspace(bucket)) return;
  hasHydrated = threads !== null;
  mayRepeat = hasHydrated;
  if (!hasHydrated) postponeAssistantLines();
  mayPost = true;
  await post(true);
}

const post = createSingleFlight(async () => {
  if (!mayPost || !isSignedIn()) return;
  const repeats = mayRepeat;
  mayRepeat = false;
  await postUnsyncedLines(repeats);
  const wait = assistantLineNextRetryIn();
  clearTimeout(timer);
  // The answer alone may have been lost: a line that the workspace has is not posted a second time.
  if (wait !== null) timer = setTimeout(() => void hydrateThenPost(), wait);
});
