import type { ChatLine } from '@/kernel/assistant/kit/core/chat-lines';
import {
  type ChatSession,
  type ChatSessionState,
  createChatSession,
} from '@/kernel/assistant/kit/core/chat-session';
import { toChatLines } from '@/kernel/assistant/kit/data/assistant-chat';
import { nextLineTime, portHistoryLines } from '@/kernel/assistant/lines/line-makers';
import { type ChatPort, type ChatResult, NOTHING_TO_SEND } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

/** What the user says, or the question whose reply failed. */
export type TurnStart = { text: string } | { againFor: string };

interface TurnSessionOptions {
  port: ChatPort;
  systemPrompt: string;
  /** The thread as it is now. */
  lines: readonly AssistantLine[];
}

export interface TurnSession extends Pick<ChatSession, 'abort' | 'getState' | 'subscribe'> {
  start(): Promise<ChatResult>;
}

/**
 * A chat session for one turn. The next turn gets another, made of the thread as it is then: whatever changes a thread
 * in between, another view or the workspace, the model hears of it.
 */
export function createTurnSession(
  start: TurnStart,
  { port, systemPrompt, lines }: TurnSessionOptions,
): TurnSession {
  const chat = toChatLines(portHistoryLines(lines));
  const isNew = 'text' in start;
  const initialLines = isNew ? chat : linesToAskAgain(chat, start.againFor);
  const session = createChatSession({ port, systemPrompt, initialLines, id: makeId });
  const before = session.getState().lines.length - (isNew ? 0 : 1);
  /** The question and its reply alone: the lines before them may have changed since. */
  const ownLines = (state: ChatSessionState): ChatSessionState => ({
    ...state,
    lines: state.lines.slice(Math.max(0, before)),
  });
  return {
    getState: () => ownLines(session.getState()),
    subscribe: (listener) => session.subscribe((state) => listener(ownLines(state))),
    abort: session.abort,
    async start() {
      if (isNew) return session.send(start.text);
      return initialLines.length > 0 ? session.retry() : NOTHING_TO_SEND;
    },
  };
}

/** Up to the reply that failed, which the thread does not show when it had no words. None without the question. */
function linesToAskAgain(lines: readonly ChatLine[], questionId: string): ChatLine[] {
  const at = lines.findIndex(({ id }) => id === questionId);
  if (at < 0) return [];
  const next = lines[at + 1];
  const failed: ChatLine =
    next?.role === 'assistant' && next.id.startsWith('c-')
      ? next
      : { id: makeId(), role: 'assistant', text: '' };
  return [...lines.slice(0, at + 1), { ...failed, status: 'error' }];
}

/** Sessions come and go within a moment, and their lines meet in one thread. */
function makeId(): string {
  return `c-${nextLineTime().toString(36)}-1`;
}
