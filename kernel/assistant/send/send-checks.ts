/*
 * Decides whether a text may go out, and words the refusal so that it can be shown as a toast.
 * `refuseSend` asks about the words, a reply under way, readiness and compute, in this order, and
 * the first obstacle gives the message; null means that there is none. `refuseWords` is the first
 * of these checks alone, for a caller that must judge a text before it can be sent.
 */
import { isDeepThinking } from '@/kernel/assistant/billing/deep-thinking';
import { precheckTurnCompute } from '@/kernel/assistant/billing/turn-billing';
import { checkPromptModeration } from '@/kernel/assistant/prompts/moderation/prompt-moderation';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { WALLET_TEXTS } from '@/kernel/i18n/english/wallet';
import { textsNow } from '@/kernel/i18n/texts';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import type { ToastAction, ToastType } from '@/kernel/ui/toast/toast-queue';

interface SendRequest {
  text: string;
  thread: AssistantThreadId;
  /** A reply is being written in this view. */
  isBusy: boolean;
  /** Whoever answers is there. */
  isReady: boolean;
}

interface SendRefusal {
  message: string;
  type: ToastType;
  /** A button that helps the user to solve the problem. */
  action?: ToastAction;
}

/** Why the text can't be sent now, in words for the user. */
export function refuseSend({ text, thread, isBusy, isReady }: SendRequest): SendRefusal | null {
  // A blocked text is refused as such even during another reply, so nobody is told to wait for
  // something that would be refused anyway.
  const blocked = refuseWords(text);
  if (blocked) return blocked;
  const { stillReplying, warmingUp } = textsNow(ASSISTANT_TEXTS).send;
  if (isBusy) return { message: stillReplying, type: 'info' };
  if (!isReady) return { message: warmingUp, type: 'info' };
  const check = precheckTurnCompute({ taskKind: thread, isDeepThinking: isDeepThinking(text) });
  if (check.ok) return null;
  // An empty message from the check also falls back to the general text, as `||` is used here.
  return {
    message: check.message || textsNow(ASSISTANT_TEXTS).assistant.computeInsufficientToast,
    type: 'error',
    action: { label: textsNow(WALLET_TEXTS).topUp, onPress: () => openCompute() },
  };
}

export function refuseWords(text: string): SendRefusal | null {
  const verdict = checkPromptModeration(text);
  if (verdict.ok) return null;
  const { blockedToast, blockedWithWord } = textsNow(MODERATION_TEXTS);
  const { blockedWord } = verdict;
  return { message: blockedWord ? blockedWithWord(blockedWord) : blockedToast, type: 'error' };
}
