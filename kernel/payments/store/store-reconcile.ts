import { tellPaidAsGuest } from '@/kernel/payments/landing/tell-paid-as-guest';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { landPurchase } from './land-purchase';
import { landOpenPurchases } from './open-purchases';
import { hasStoreRestorePort } from './purchase-ports';
import { registerIapReconcileHandler, waitingBuyers } from './purchase-updates';
import { restoreStoreEntitlements } from './store-restore';

/** An event comes a little later than its purchase is over. */
const LATEST_EVENT_MS = 5000;

/** Looks after what was paid for and not handed over yet, after this start and from then on. */
export const initStoreCheckoutReconciliation = createOnce(() => {
  registerIapReconcileHandler((purchase) => void landPurchase(purchase));
  subscribeForegroundReturn(() => void lookOnReturn());
  subscribeAccountChange(({ kind }) => {
    const isRestoring = kind === 'signed-in' && hasStoreRestorePort();
    const looking = isRestoring ? restoreStoreEntitlements() : landOpenPurchases(true);
    // By then the account has taken over what it can.
    void looking.then(tellPaidAsGuest);
  });
  void landOpenPurchases().then(tellPaidAsGuest);
});

/** The store's own window has closed by now: who still hears nothing, and finds nothing in its list, has bought nothing. */
async function lookOnReturn(): Promise<void> {
  const waiting = waitingBuyers();
  await landOpenPurchases(true);
  if (waiting.length === 0) return;
  await new Promise((resolve) => setTimeout(resolve, LATEST_EVENT_MS));
  const isRead = (await landOpenPurchases(true)) !== null;
  const error = { code: isRead ? 'user-cancelled' : 'pending' };
  for (const buyer of waiting) buyer.hear({ error });
}
