import { mountStoreIap } from './billing-adapter';
import { initStoreCheckoutReconciliation } from './store-reconcile';

/** From then on one can buy from the phone's store, and finds what was bought before. */
export function openStore(): void {
  mountStoreIap();
  initStoreCheckoutReconciliation();
}
