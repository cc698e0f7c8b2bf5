export type CheckoutResult =
  | { ok: true; orderId: string; status: 'completed' }
  | { ok: false; reason: string; pending?: true };

/** Buys through the store that the app came from. No build sells through one yet. */
export async function checkoutStoreProduct(_productId: string): Promise<CheckoutResult> {
  return { ok: false, reason: 'not_store_surface' };
}
