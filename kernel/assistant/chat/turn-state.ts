import type { ChatSessionState } from '@/kernel/assistant/kit/core/chat-session';
import type {
  AssistantExtras,
  AssistantLine,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';

/** "waiting" until the first words of the reply. */
export type TurnPhase = 'idle' | 'waiting' | 'streaming';

/** The last turn of a thread, when it ended without a whole reply. */
export interface UnansweredTurn {
  thread: AssistantThreadId;
  /** The thread as it was shown then. */
  lines: readonly AssistantLine[];
  /** What went wrong, where that is known. */
  error?: string;
}

interface TurnReport {
  prev: UnansweredTurn | null;
  thread: AssistantThreadId;
  state: ChatSessionState;
  lines: readonly AssistantLine[];
  /** By the user. */
  stopped: boolean;
  stoppedNote: string;
}

export function turnPhase(
  inflight: AssistantThreadId | null,
  thread: AssistantThreadId,
  lines: readonly AssistantLine[],
): TurnPhase {
  if (inflight !== thread) return 'idle';
  return lastReply(lines)?.text.trim() ? 'streaming' : 'waiting';
}

/** Which thread has a turn under way after a report of its session. */
export function nextInflightThread(
  prev: AssistantThreadId | null,
  thread: AssistantThreadId,
  state: ChatSessionState,
  stopped: AssistantThreadId | null,
): AssistantThreadId | null {
  if (state.inflight && thread !== stopped) return thread;
  return prev === thread ? null : prev;
}

export function nextUnanswered(report: TurnReport): UnansweredTurn | null {
  const { prev, thread, state, lines, stopped, stoppedNote } = report;
  const reply = state.lines.findLast(({ role }) => role === 'assistant');
  // What is known of another thread stays.
  if (state.inflight || reply?.status !== 'error') return prev?.thread === thread ? null : prev;
  const error = stopped ? stoppedNote : state.lastError?.trim();
  return { thread, lines, ...(error && { error }) };
}

/** Of a thread in which nobody answers: the question that was left alone when its view or the app was closed. */
export function leftTurn(
  thread: AssistantThreadId,
  lines: readonly AssistantLine[],
  error: string,
): UnansweredTurn | null {
  const last = lines.at(-1);
  // Other lines were never asked of a model.
  if (!last?.id.startsWith('c-')) return null;
  return last.role === 'user' || last.ending === 'cut' ? { thread, lines, error } : null;
}

/** The threads without the reply that is still being written. */
export function omitInflightReply(
  extras: AssistantExtras,
  inflight: AssistantThreadId | null,
): AssistantExtras {
  if (!inflight || !lastReply(extras[inflight])) return extras;
  return { ...extras, [inflight]: extras[inflight].slice(0, -1) };
}

function lastReply(lines: readonly AssistantLine[]): AssistantLine | undefined {
  const last = lines.at(-1);
  return last?.role === 'assistant' ? last : undefined;
}
