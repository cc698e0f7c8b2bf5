import type { ChatFailure } from '@/kernel/bff/chat/chat-result';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';

/** The platform was reached and said no, for a reason that the user can do something about. */
export function isRefused({ status }: ChatFailure): boolean {
  return status === 401 || status === 402 || status === 429;
}

/** Why there is no answer, for the user. */
export function refusalWords({ status }: ChatFailure, locale: string = activeLocale()): string {
  const { signInFirst, tooManyQuestions, unreached } = textsIn(locale, ASSISTANT_TEXTS).marks;
  if (status === 401) return signInFirst;
  if (status === 402) return textsIn(locale, ASSISTANT_TEXTS).assistant.computeInsufficientToast;
  return status === 429 ? tooManyQuestions : unreached;
}
