import { anonymizeUserKey } from '@/kernel/env/cdn-paths';
import { sessionUserId } from '@/kernel/session/session-store';
import { guestEntitlement } from '@/kernel/wallet/guest-entitlement';
import { takerOf } from '@/kernel/wallet/guest-record';
import { stillCurrentWorkspace } from '@/kernel/workspace/bucket';
import type { StorePurchase } from './purchase-ports';

/**
 * Marks a purchase with the account that asked for it: it goes to the store with the order, and comes back with the
 * purchase. Null for guests.
 */
export function accountMark(): string | null {
  const userId = sessionUserId();
  return userId && anonymizeUserKey(userId);
}

/**
 * Several people may use one phone, and with it one account of the store. What a guest bought is for whoever is there,
 * until an account has taken it over.
 */
export function isForWhoeverIsThere({
  mark,
  token,
}: Pick<StorePurchase, 'mark' | 'token'>): boolean {
  if (mark !== null) return mark === accountMark();
  const taker = takerOf(guestEntitlement.get(), token);
  return taker === null || stillCurrentWorkspace(taker);
}
