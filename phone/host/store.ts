/*
 * Sells whatever product is asked for and keeps each purchase under its token until the app
 * consumes it. A purchase reaches the app twice, as an event and as the result of the request.
 */
import type { Emitter } from './native-module.ts';

interface Purchase {
  productId: string;
  purchaseToken: string;
  purchaseState: 'purchased';
  platform: 'android';
  obfuscatedAccountIdAndroid?: string;
}

/** The phone's own store, whose buyer always pays. */
export function createStore() {
  /** What the app has not used up yet. */
  const purchases = new Map<string, Purchase>();
  // It never goes down, so a token is not given out again after its purchase is consumed.
  let sold = 0;

  const ExpoIap = {
    initConnection: async () => true,
    getAvailableItems: async () => [...purchases.values()],
    fetchProducts: async (_type: string, skus: string[]) =>
      skus.map((id) => ({ id, platform: 'android' })),
    async requestPurchase(this: Emitter, asked: { skus: [string]; obfuscatedAccountId?: string }) {
      sold += 1;
      const purchase: Purchase = {
        productId: asked.skus[0],
        purchaseToken: `token-${sold}`,
        purchaseState: 'purchased',
        platform: 'android',
        obfuscatedAccountIdAndroid: asked.obfuscatedAccountId,
      };
      // Stored before the event, so a listener that asks for the available items already finds it.
      purchases.set(purchase.purchaseToken, purchase);
      this.emit('purchase-updated', purchase);
      return [purchase];
    },
    consumePurchaseAndroid: async (token: string) => purchases.delete(token),
  };
  return { purchases, modules: { ExpoIap } };
}
