import { listOf } from '@/kernel/net/fields';
import { billingModule } from './billing-module';
import { storePurchases } from './plan-change';
import type { StorePurchase } from './purchase-ports';
import { readStorePurchase } from './store-purchase';

interface StoreList {
  purchases: StorePurchase[];
  /** Those for which the money has not come yet. */
  unpaid: StorePurchase[];
}

/** What the store lists for the phone's owner; rejects when it can't be asked. */
export async function readStoreList(): Promise<StoreList> {
  const billing = billingModule();
  if (!billing) throw new Error('There is no store');
  await billing.initConnection();
  const listed = listOf(await billing.getAvailablePurchases(), [], readStorePurchase) ?? [];
  const purchases = listed.filter(({ isPaid }) => isPaid);
  storePurchases.set(purchases);
  return { purchases, unpaid: listed.filter(({ isPaid }) => !isPaid) };
}
