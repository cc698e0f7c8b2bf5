import {
  type ChatLine,
  toChatMessages as messagesOf,
} from '@/kernel/assistant/kit/core/chat-lines';
import { type ChatSession, createChatSession } from '@/kernel/assistant/kit/core/chat-session';
import type { ChatMessage, ChatPort } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { isCuratedAssistantLineId } from './showcase';

interface AssistantChatOptions {
  port: ChatPort;
  systemPrompt: string;
  initialLines: readonly AssistantLine[];
}

/** A session that goes on from what a thread shows. */
export function createAssistantChatSession({
  port,
  systemPrompt,
  initialLines,
}: AssistantChatOptions): ChatSession {
  return createChatSession({ port, systemPrompt, initialLines: toChatLines(initialLines) });
}

/** The lines of a shown thread that are part of the chat. */
export function toChatLines(lines: readonly AssistantLine[]): ChatLine[] {
  return lines
    .filter(
      ({ id, kind, text }) =>
        kind === 'text' && !isCuratedAssistantLineId(id) && text.trim() !== '',
    )
    .map(({ id, role, text }) => ({ id, role, text }));
}

/** What a chat is asked with to go on from a shown thread. */
export function kitChatMessages(
  lines: readonly AssistantLine[],
  systemPrompt: string,
): ChatMessage[] {
  return messagesOf(toChatLines(lines), systemPrompt);
}
