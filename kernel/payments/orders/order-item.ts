import type { PayCatalog } from '@/kernel/bff/pay-catalog/parse-pay-catalog';
import { oneOf, textOf } from '@/kernel/net/fields';
import { asNumber } from '@/kernel/net/values';
import { productIdFor } from '@/kernel/payments/store/product-ids';

/** What one order has bought. */
export interface OrderItem {
  kind: 'membership' | 'credits';
  /** Of the plan or the pack, or the name under which the gateway sells it. */
  id: string;
}

export function readOrderItem(value: unknown): OrderItem | null {
  const kind = oneOf(value, 'kind', ['membership', 'credits']);
  const id = textOf(value, 'id');
  return kind && id ? { kind, id } : null;
}

/** What a product of the gateway is; null for one that is neither. */
export function itemOfProduct(productId: string): OrderItem | null {
  if (productId.startsWith('vip.')) return { kind: 'membership', id: productId };
  const isPack = productId.startsWith('credits.') || productId.startsWith('pack_');
  return isPack ? { kind: 'credits', id: productId } : null;
}

/** The product's own id, and the one that the server gives it, mean the same. */
export function isSameItem(one: OrderItem, other: OrderItem): boolean {
  return one.kind === other.kind && productIdFor(one.id) === productIdFor(other.id);
}

export function planOfItem({ id }: OrderItem, { plans }: PayCatalog) {
  return findProduct(plans, id);
}

export function packOfItem({ id }: OrderItem, { packs }: PayCatalog) {
  return findProduct(packs, id);
}

/** The order number as people quote it; null for what is none. */
export function orderReference(orderNumber: unknown): string | null {
  return asNumber(orderNumber, { min: 1, whole: true })?.toString() ?? null;
}

/** A text of the pay section. What the server sells may bring its own in place of a key. */
export function payLabel(texts: object, key: string): string {
  const text = new Map<string, unknown>(Object.entries(texts)).get(key);
  return typeof text === 'string' && text !== '' ? text : key;
}

/** The same product may go by its own id, or by the one of the phone's store. */
function findProduct<Product extends { id: string }>(
  products: readonly Product[],
  id: string,
): Product | undefined {
  return (
    products.find((product) => product.id === id) ??
    products.find((product) => productIdFor(product.id) === productIdFor(id))
  );
}
