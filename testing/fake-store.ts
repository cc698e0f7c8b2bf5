/** The phone's store in tests: it goes on while the app ends and starts again. */
export const store = {
  purchases: [] as Record<string, unknown>[],
  /** Tokens, in the order in which it has heard that they were handed over. */
  finished: [] as string[],
  asked: [] as unknown[],
  /** How the next purchase goes; unset, it is paid. Of an untold one the app hears no event. */
  next: null as null | { error: object } | { fields: object } | { untold: 'paid' | 'cancelled' },
  /** "lost": it hears that a purchase was handed over, but its answer doesn't come. */
  finishing: 'works' as 'works' | 'fails' | 'lost',
  isThere: true,
  reset() {
    Object.assign(store, { purchases: [], finished: [], asked: [], next: null });
    Object.assign(store, { finishing: 'works', isThere: true });
  },
};

let hearPurchase: (purchase: object) => void = () => {};
let hearError: (error: object) => void = () => {};

export function tellPurchase(purchase: Record<string, unknown>): void {
  store.purchases.push(purchase);
  hearPurchase(purchase);
}

export const billing = {
  async initConnection() {
    if (!store.isThere)
      throw { code: 'init-connection', message: 'Failed to initialize connection' };
    return true;
  },
  fetchProducts: async ({ skus }: { skus: string[] }) => [
    { id: skus[0], subscriptionOffers: [{ offerTokenAndroid: 'offer-1' }] },
  ],
  async requestPurchase(asked: { request: { google: Record<string, unknown> } }) {
    store.asked.push(asked);
    const { skus, obfuscatedAccountId } = asked.request.google;
    const [productId] = skus as string[];
    const how = store.next;
    store.next = null;
    if (how && 'error' in how) return hearError({ productId, ...how.error });
    const bought = {
      productId,
      purchaseToken: `t${store.asked.length}`,
      obfuscatedAccountIdAndroid: obfuscatedAccountId,
      purchaseState: 'purchased',
    };
    if (!how || 'fields' in how) tellPurchase({ ...bought, ...how?.fields });
    else if (how.untold === 'paid') store.purchases.push(bought);
  },
  async finishTransaction({ purchase }: { purchase: { purchaseToken: string } }) {
    if (store.finishing === 'fails') throw new Error('network-error');
    const { purchaseToken } = purchase;
    store.finished.push(purchaseToken);
    store.purchases = store.purchases.filter((known) => known.purchaseToken !== purchaseToken);
    if (store.finishing === 'lost') throw new Error('service-timeout');
  },
  getAvailablePurchases: async () => store.purchases,
  purchaseUpdatedListener(listener: typeof hearPurchase) {
    hearPurchase = listener;
  },
  purchaseErrorListener(listener: typeof hearError) {
    hearError = listener;
  },
};
