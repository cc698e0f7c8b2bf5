/** For hosts that hold the lines of a chat themselves. @public */

import { kitChatMessages } from '@/kernel/assistant/kit/data/assistant-chat';
import { chatSystemPrompt } from '@/kernel/assistant/texts/system-prompt';
import {
  type ChatResult,
  type ChatSendOptions,
  NOTHING_TO_SEND,
} from '@/kernel/bff/chat/chat-result';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { type AppChatPortOptions, createAppChatPort } from './app-chat-port';

/**
 * What is not named here or below travels on to the port as send options.
 */
interface AssistantReplyRequest extends ChatSendOptions, Pick<AppChatPortOptions, 'scene'> {
  lines: readonly AssistantLine[];
  locale: LocaleCode;
  thread: AssistantThreadId;
  model?: string;
}

/** One answer to a list of lines that nobody holds. */
export async function requestAssistantReply({
  lines,
  locale,
  thread,
  model,
  scene,
  ...options
}: AssistantReplyRequest): Promise<ChatResult> {
  const messages = kitChatMessages(lines, chatSystemPrompt(locale, thread));
  // The check is made on the finished messages, not on the lines: a system prompt alone, or
  // replies without a question, must not reach a port.
  if (!messages.some(({ role }) => role === 'user')) return NOTHING_TO_SEND;
  // Each call makes its own port, so no state is kept here between two answers. A rejected send
  // reaches the caller as a rejection.
  return createAppChatPort(model, { scene, locale }).send(messages, options);
}
