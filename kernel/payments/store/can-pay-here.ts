import { isStoreIapSurface } from '@/kernel/platform/store-surface';
import type { Source } from '@/kernel/signals/cell';
import { joinSources } from '@/kernel/signals/joined-source';
import { getGooglePlayAvailableSync, playAvailability } from './play-availability';
import { hasStorePurchasePort, hasStoreRestorePort, storePorts } from './purchase-ports';

interface PayHere {
  checkout: boolean;
  restore: boolean;
}

/** Another channel can take the payment wherever the store is known not to. */
export function canCheckoutHere(): boolean {
  return !getGooglePlayAvailableSync() || !isStoreIapSurface() || hasStorePurchasePort();
}

export function canRestorePurchases(): boolean {
  return isStoreIapSurface() && hasStoreRestorePort();
}

/** Both answers as one value, for screens. */
export const payHere: Source<PayHere> = joinSources(storePorts, playAvailability, () => ({
  checkout: canCheckoutHere(),
  restore: canRestorePurchases(),
}));
