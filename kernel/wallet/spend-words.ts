import { textsNow } from '@/kernel/i18n/texts';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { deviceIsOffline } from '@/kernel/signals/online';
import { UNREAD } from './spend-once';

interface FailureTexts {
  /** The server said no, and not why. */
  refused: string;
  /** The answer got lost. */
  lost?: string;
}

/** Why `spendOnce` has bought nothing, for the user. */
export function spendFailureWords(failure: Failure, { refused, lost }: FailureTexts): string {
  if (failure === UNREAD) return unreadWords(refused);
  const { unreachedBody } = textsNow().common;
  const isRefused = paidOf({ ok: false, failure }) === 'refused';
  return serverWords(failure) ?? (isRefused ? refused : (lost ?? unreachedBody));
}

/** Nothing was sent, since what the account has could not be read. That need not be the connection's fault. */
export function unreadWords(refused: string): string {
  return deviceIsOffline() ? textsNow().common.unreachedBody : refused;
}
