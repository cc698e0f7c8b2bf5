import { linkAbortTimeout } from '@/kernel/bff/chat/abort-link';
import type { ChatMessage } from '@/kernel/bff/chat/chat-result';
import { requestChat } from '@/kernel/bff/chat/request-chat';
import { acceptRewrite } from './accept-rewrite';
import type { RefineContext } from './refine-context';
import { resolveRefineModel } from './refine-model';
import { beginRefinePhase } from './refine-phase';
import { loadRefinePref } from './refine-pref';
import { refineSystemPrompt } from './refine-prompt';

export interface RefineResult {
  /** Reworded, or the user's own words. */
  text: string;
  refined: boolean;
}

/** Texts with fewer letters have nothing in them that could be worded better. */
const REFINE_MIN_SUBSTANCE = 2;
/** The user waits for it before anything is sent. */
const REFINE_TIMEOUT_MS = 8000;

/** Has a model put a request more clearly. Never fails: whatever goes wrong, the user's own words go on. */
export async function refineRequirement(
  text: string,
  context: RefineContext,
  signal?: AbortSignal,
): Promise<RefineResult> {
  const asked = text.trim();
  const wanted = !shouldSkipRefine(asked) && (await loadRefinePref()).enabled;
  const rewrite = wanted && !signal?.aborted ? await askForRewrite(asked, context, signal) : null;
  return rewrite === null ? { text: asked, refined: false } : { text: rewrite, refined: true };
}

/** Rewords the last message of the user. Returns the same list if nothing has changed. */
export async function rewriteLastUserMessages(
  messages: readonly ChatMessage[],
  context: RefineContext,
  signal?: AbortSignal,
): Promise<readonly ChatMessage[]> {
  const place = messages.findLastIndex(({ role }) => role === 'user');
  const message = messages[place];
  if (!message) return messages;
  const { text, refined } = await refineRequirement(message.content, context, signal);
  if (!refined || text === message.content.trim()) return messages;
  return messages.map((other) => (other === message ? { ...message, content: text } : other));
}

export function shouldSkipRefine(text: string): boolean {
  return (text.match(/[\p{L}\p{N}]/gu)?.length ?? 0) < REFINE_MIN_SUBSTANCE;
}

async function askForRewrite(
  asked: string,
  context: RefineContext,
  parent?: AbortSignal,
): Promise<string | null> {
  const { signal, dispose } = linkAbortTimeout(parent, REFINE_TIMEOUT_MS);
  const endPhase = beginRefinePhase();
  try {
    const messages: ChatMessage[] = [
      { role: 'system', content: refineSystemPrompt(context) },
      { role: 'user', content: asked },
    ];
    const answer = await requestChat(messages, {
      model: resolveRefineModel(context, asked),
      signal,
    });
    return answer.ok && !signal.aborted ? acceptRewrite(answer.reply.text, asked, context) : null;
  } finally {
    endPhase();
    dispose();
  }
}
