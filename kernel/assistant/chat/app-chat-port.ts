import { checkPromptModeration } from '@/kernel/assistant/prompts/moderation/prompt-moderation';
import { rewriteLastUserMessages } from '@/kernel/assistant/prompts/refine/refine-requirement';
import { matchSceneFromIntent } from '@/kernel/assistant/scenes/match-scene';
import { streamShowcaseReply } from '@/kernel/assistant/showcase/stream-showcase-reply';
import {
  CHAT_ABORTED,
  type ChatFailure,
  type ChatMessage,
  type ChatPort,
  type ChatResult,
  type ChatSendOptions,
  isAbortedResult,
  upstreamFailure,
} from '@/kernel/bff/chat/chat-result';
import { requestChat } from '@/kernel/bff/chat/request-chat';
import { requestChatStream } from '@/kernel/bff/chat/request-chat-stream';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { renewSession } from '@/kernel/session/session-renewal';
import { sessionToken, sessionUserId } from '@/kernel/session/session-store';
import { isRefused, refusalWords } from './refusal-words';

export interface AppChatPortOptions {
  /** Where the chat takes place; the request is reworded for it. */
  scene?: 'assistant' | 'note-chat';
  locale?: LocaleCode;
  /** What the chat is to bring, when it is known. Chooses the model, unless one is given. */
  kind?: string;
  /** False: the device has no answer of its own, and a failure is told. */
  answersOffline?: boolean;
}

interface Question extends ChatSendOptions {
  model?: string;
}

/**
 * Connects all chats of the app to the model. If the model can't be reached, the device answers where it can, and the
 * result says so.
 */
export function createAppChatPort(
  givenModel?: string,
  { scene = 'assistant', locale, kind, answersOffline = true }: AppChatPortOptions = {},
): ChatPort {
  const model = givenModel?.trim() || (kind ? matchSceneFromIntent(kind) : undefined);
  return {
    async send(messages, options) {
      const { signal } = options;
      const prompt = messages.findLast(({ role }) => role === 'user')?.content ?? '';
      const verdict = checkPromptModeration(prompt);
      if (!verdict.ok) return refusal(verdict.blockedWord);
      const asked = await rewriteLastUserMessages(messages, { scene, locale, kind }, signal);
      if (signal?.aborted) return CHAT_ABORTED;
      let hasWords = false;
      const onDelta =
        options.onDelta &&
        ((piece: string) => {
          hasWords = true;
          options.onDelta?.(piece);
        });
      const result = await askInSession(asked, { model, signal, onDelta });
      if (result.ok) return result;
      if (signal?.aborted || isAbortedResult(result)) return CHAT_ABORTED;
      // If part of a reply has been shown, it stays: an answer made by the device must not replace it.
      if (!hasWords && answersOffline && !isRefused(result)) {
        const onDevice = result.status === 0 ? 'offline' : 'unreached';
        // The device answers what the user wrote, not the reworded request.
        const own = await streamShowcaseReply({ prompt, locale, model, signal, onDelta });
        if (own) return own.ok ? { ...own, onDevice } : own;
      }
      return { ...result, error: refusalWords(result, locale) };
    },
  };
}

/** Once more when the sign-in had run out and could be renewed, but never in another user's name. */
async function askInSession(
  messages: readonly ChatMessage[],
  question: Question,
): Promise<ChatResult> {
  const token = sessionToken();
  const userId = sessionUserId();
  const result = await ask(messages, question);
  if (result.ok || result.status !== 401 || question.signal?.aborted) return result;
  const isRenewed = await renewSession(token);
  return isRenewed && sessionUserId() === userId ? ask(messages, question) : result;
}

async function ask(
  messages: readonly ChatMessage[],
  { model, signal, onDelta }: Question,
): Promise<ChatResult> {
  if (onDelta) return requestChatStream(messages, { model, signal, onDelta });
  const result = await requestChat(messages, { model, signal });
  return result.ok
    ? { ok: true, text: result.reply.text, model: result.reply.model ?? null }
    : { ...upstreamFailure(result.error), status: result.status };
}

function refusal(word: string): ChatFailure {
  return { ok: false, retryable: false, error: `Content contains restricted word: ${word}` };
}
