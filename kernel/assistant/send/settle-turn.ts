import type { ActiveRunApp } from '@/kernel/apps/active-run-context';
import { isDeepThinking } from '@/kernel/assistant/billing/deep-thinking';
import { settleTurnCompute } from '@/kernel/assistant/billing/turn-billing';
import { changeThread } from '@/kernel/assistant/threads/threads-store';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

interface AnsweredTurn {
  thread: AssistantThreadId;
  replyId: string;
  prompt: string;
  /** The one that was in front when the user asked. */
  app: ActiveRunApp | null;
}

/** Pays for a turn, and writes on its reply what it has cost. */
export async function settleTurn({ thread, replyId, prompt, app }: AnsweredTurn): Promise<void> {
  const { paid } = await settleTurnCompute({
    prompt,
    taskKind: thread,
    isDeepThinking: isDeepThinking(prompt),
    appId: app?.appId,
    appTitle: app?.title,
  });
  if (paid === 0) return;
  changeThread(thread, (lines) =>
    lines.map((line) => (line.id === replyId ? { ...line, points: paid } : line)),
  );
}
