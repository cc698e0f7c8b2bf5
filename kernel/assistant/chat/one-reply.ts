import { toChatMessages } from '@/kernel/assistant/kit/data/assistant-chat';
import { chatSystemPrompt } from '@/kernel/assistant/texts/system-prompt';
import {
  type ChatPort,
  type ChatResult,
  type ChatSendOptions,
  NOTHING_TO_SEND,
} from '@/kernel/bff/chat/chat-result';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { type AppChatPortOptions, createAppChatPort } from './app-chat-port';

interface LinesToAnswer extends ChatSendOptions {
  lines: readonly AssistantLine[];
}

interface AssistantReplyRequest extends LinesToAnswer, Pick<AppChatPortOptions, 'scene'> {
  locale: LocaleCode;
  thread: AssistantThreadId;
  model?: string;
}

/** One answer to a list of lines, for a chat that needs no session. */
export function requestAssistantReply({
  locale,
  thread,
  model,
  scene,
  ...request
}: AssistantReplyRequest): Promise<ChatResult> {
  const port = createAppChatPort(model, { scene, locale });
  return requestReplyOf(port, { ...request, systemPrompt: chatSystemPrompt(locale, thread) });
}

/** The same from any port. */
export async function requestReplyOf(
  port: ChatPort,
  { lines, systemPrompt, signal, onDelta }: LinesToAnswer & { systemPrompt: string },
): Promise<ChatResult> {
  const messages = toChatMessages(lines, systemPrompt);
  if (!messages.some(({ role }) => role === 'user')) return NOTHING_TO_SEND;
  return port.send(messages, { signal, onDelta });
}
