import { MEMBERSHIP_TIER_RANK } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { askGatewayRestore } from '@/kernel/bff/pay-gateway/gateway-calls';
import { gatewayProductId } from '@/kernel/bff/pay-gateway/gateway-order';
import { gatewayFailReason, type StoreRestoreResult } from '@/kernel/payments/checkout-result';
import { isStoreIapSurface, storeSurface } from '@/kernel/platform/store-surface';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isForWhoeverIsThere } from './account-mark';
import { giveToAccount } from './guest-purchases';
import { landOpenPurchases } from './open-purchases';
import { planChange } from './plan-change';
import { restoreStorePurchases, type StorePurchase } from './purchase-ports';
import { bestMembership } from './store-grants';

/**
 * Brings back the membership that somebody has bought before, and hands over what is still open. Callers that show it run
 * it on the store line.
 */
export async function restoreStoreEntitlements(): Promise<StoreRestoreResult> {
  const surface = storeSurface();
  if (!isStoreIapSurface(surface)) return { ok: false, reason: 'not_store_surface' };
  const isAccount = await isSignedInSettled();
  const workspace = workspaceCacheBucket();
  const landed = (await landOpenPurchases(true)) ?? [];
  const restored = await restoreStorePurchases();
  if (!stillCurrentWorkspace(workspace)) return { ok: false, reason: 'restore_failed' };
  // What is open has one way to its owner, and this isn't it.
  const own = restored.ok
    ? restored.purchases.filter((one) => !one.isOpen && isForWhoeverIsThere(one))
    : [];
  const ownIds = [...landed, ...own.map(nameOf)];
  if (!isAccount) return restored.ok ? grant(ownIds) : restored;

  const provider = surface === 'android_app' ? 'google_play' : 'apple_iap';
  // A membership that begins later would be handed over at once. Another phone may have bought it.
  const evidence = own
    .filter(({ productId }) => !planChange(productId, own)?.isLater)
    .map((purchase) => purchase.evidence);
  const owned = await askGatewayRestore(provider, evidence);
  if (owned.ok) {
    const taken = own.filter((one) => owned.value.includes(nameOf(one)));
    for (const one of taken) void giveToAccount(one, workspace, 'granted');
  }
  if (!stillCurrentWorkspace(workspace)) {
    // The account that asked has them; nothing of it is shown to the next one.
    return owned.ok ? { ok: true, ids: owned.value } : { ok: false, reason: 'restore_failed' };
  }
  if (owned.ok) {
    const result = grant([...landed, ...owned.value]);
    if (owned.value.length > 0) void walletStore.reread();
    return result;
  }
  const { status, error } = owned.failure;
  // Only silence leaves room for what the store says: a gateway that says no has looked at it.
  if (status === 0 && ownIds.length > 0) return grant(ownIds);
  return restored.ok ? { ok: false, reason: gatewayFailReason(status, error) } : restored;
}

function nameOf({ productId }: StorePurchase): string {
  return gatewayProductId(productId);
}

function grant(productIds: string[]): StoreRestoreResult {
  const held = bestMembership(productIds);
  const { membershipTier } = walletStore.getState();
  // The user may have a higher membership already, bought from a web cashier.
  if (held && MEMBERSHIP_TIER_RANK[held.tier] >= MEMBERSHIP_TIER_RANK[membershipTier]) {
    walletStore.rewardMembership(held.tier, held.period);
  }
  return { ok: true, ids: [...new Set(productIds)] };
}
