import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { textsNow } from '@/kernel/i18n/texts';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { LONG_TOAST_MS, showToast } from '@/kernel/ui/toast/show-toast';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { hasPaidGoods } from '@/kernel/wallet/guest-record';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/**
 * What a guest has paid for stays with the guests of this device, and whoever signs in sees another wallet. Each account
 * is told of it once.
 */
export async function tellPaidAsGuest(): Promise<void> {
  if (!(await isSignedInSettled())) return;
  const bucket = workspaceCacheBucket();
  await guestEntitlement.load();
  const held = guestEntitlement.get();
  if (!held || !hasPaidGoods(held) || held.toldTo.includes(bucket)) return;
  if (!stillCurrentWorkspace(bucket)) return;
  void guestEntitlement.change((now) => ({ ...now, toldTo: [...now.toldTo, bucket] }));
  const { paidAsGuest } = textsNow(ORDERS_TEXTS).numbers;
  showToast(paidAsGuest, { type: 'warning', durationMs: LONG_TOAST_MS });
}
