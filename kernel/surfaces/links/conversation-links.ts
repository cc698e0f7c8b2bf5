/*
 * Turns a thread id and an optional line id into the address of a chat and pushes it as a screen.
 * Both ids are checked first: a bad thread id leads to the assistant tab, while a bad anchor is
 * merely dropped.
 */
import { pushScreen } from '@/kernel/nav/go-screen';

export const ASSISTANT_TAB_HREF = '/(tabs)/assistant';

interface ConversationLink {
  threadId: string;
  /** The line to bring into view. */
  anchorLineId?: string | null;
}

/**
 * Lowercased before the check, so " Chat-1 " gives "chat-1". An id starts with a letter and has at
 * most 64 characters.
 */
export function keepConversationThreadId(value: string | null | undefined): string | null {
  const id = value?.trim().toLowerCase() ?? '';
  return /^[a-z][a-z0-9_-]{0,63}$/.test(id) ? id : null;
}

export function keepConversationAnchor(value: string | null | undefined): string | null {
  const id = value?.trim() ?? '';
  return id !== '' && id.length <= 128 ? id : null;
}

export function conversationHref({ threadId, anchorLineId }: ConversationLink): string {
  const thread = keepConversationThreadId(threadId);
  if (thread === null) return ASSISTANT_TAB_HREF;
  const anchor = keepConversationAnchor(anchorLineId);
  // The pattern leaves nothing in the thread id that needs encoding; the anchor may hold any
  // character.
  return `/chat/${thread}${anchor === null ? '' : `?at=${encodeURIComponent(anchor)}`}`;
}

export function openConversation(link: ConversationLink): void {
  pushScreen(conversationHref(link));
}
