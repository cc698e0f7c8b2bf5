/*
 * Gathers what the kit's runtime provider takes from the app: a chat port, the system prompt, a
 * haptic and the overlay's send subscription. The port has a hook of its own, for callers that
 * need nothing else.
 */
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import type { AssistantRuntimeInputs } from '@/kernel/assistant/kit/providers/runtime';
import { chatSystemPrompt } from '@/kernel/assistant/texts/system-prompt';
import type { ChatPort } from '@/kernel/bff/chat/chat-result';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { hapticLight } from '@/kernel/platform/haptics';
import { subscribeAssistantSend } from '@/kernel/surfaces/overlay/overlay-store';

interface RuntimeOptions {
  /** By default the backend's own. */
  model?: string;
  /**
   * When this is absent, the key is left out of the result altogether, not passed on as undefined.
   */
  visibleThreads?: readonly AssistantThreadId[];
}

/** Whom the kit's views ask, and what they may do in this app. */
export function useAssistantRuntimeConfig({
  model,
  visibleThreads,
}: RuntimeOptions = {}): AssistantRuntimeInputs {
  return {
    port: useAssistantChatPort(model),
    systemPrompt: chatSystemPrompt,
    ...(visibleThreads && { visibleThreads }),
    onHaptic: hapticLight,
    subscribeSend: subscribeAssistantSend,
  };
}

/**
 * The port is asked for on each render with the locale of that moment, so a change of language
 * reaches the next port.
 */
export function useAssistantChatPort(model?: string): ChatPort {
  return createAppChatPort(model, { scene: 'assistant', locale: useLocale() });
}
