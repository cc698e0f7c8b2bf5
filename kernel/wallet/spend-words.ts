import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { textsNow } from '@/kernel/i18n/texts';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { deviceIsOffline } from '@/kernel/signals/online';
import { LONG_TOAST_MS, showToast } from '@/kernel/ui/toast/show-toast';
import { UNREAD } from './spend-once';

/** Why `spendOnce` has bought nothing. `refused` is for a server that said no, and not why. */
export function tellUnbought(failure: Failure, refused: string): void {
  if (failure === UNREAD) showToast(unreadWords(refused));
  else if (paidOf({ ok: false, failure }) === 'unknown') tellUnheard();
  else showToast(serverWords(failure) ?? refused);
}

/** It was sent, now or before, and no answer came: until a later press knows more, nothing is paid again. */
export function tellUnheard(): void {
  showToast(textsNow(ORDERS_TEXTS).unheard, { type: 'warning', durationMs: LONG_TOAST_MS });
}

/** Nothing was sent, since what the account has could not be read. That need not be the connection's fault. */
export function unreadWords(refused: string): string {
  return deviceIsOffline() ? textsNow().common.unreachedBody : refused;
}
