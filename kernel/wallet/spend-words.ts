import { textsNow } from '@/kernel/i18n/texts';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { walletStore } from './wallet-store';

interface FailureTexts {
  /** The server said no, and not why. */
  refused: string;
  /** The answer got lost. */
  lost?: string;
}

/** Why `spendOnce` has bought nothing, for the user. */
export function spendFailureWords(failure: Failure, { refused, lost }: FailureTexts): string {
  const { computeBalance, membershipSource } = walletStore.get();
  const { unreachedBody } = textsNow().common;
  if (computeBalance === null || membershipSource === 'ready') return unreachedBody;
  const isRefused = paidOf({ ok: false, failure }) === 'refused';
  return serverWords(failure) ?? (isRefused ? refused : (lost ?? unreachedBody));
}
