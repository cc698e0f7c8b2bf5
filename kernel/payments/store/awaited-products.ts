import { listOf } from '@/kernel/net/fields';
import { asText } from '@/kernel/net/values';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

type Products = readonly string[];

/**
 * What the phone's store may have taken money for and nobody has yet, by the gateway's names. It isn't sold again
 * meanwhile, whatever the way to pay.
 */
export const awaitedProducts = createKeptRecord<Products>({
  prefix: 'orvanta.pay.awaited',
  empty: [],
  parse: (stored) => listOf(stored, [], (id) => asText(id)),
});

/** Noted before the store is asked for it, because the app may end before the answer. */
export async function awaitProduct(productId: string): Promise<void> {
  await change((awaited) => [...awaited, productId]);
}

/** It has arrived, or was not bought. */
export function forgetAwaited(productId: string, owner?: WorkspaceBucket): void {
  void change((awaited) => awaited.filter((id) => id !== productId), owner);
}

/** Whatever was awaited when the store was asked, and isn't in its list, was never paid for. */
export function awaitListed(listed: Products, asked: Products): void {
  void change((awaited) => [...awaited.filter((id) => !asked.includes(id)), ...listed]);
}

function change(update: (awaited: Products) => Products, bucket?: WorkspaceBucket) {
  const next = (awaited: Products) => {
    const changed = [...new Set(update(awaited))];
    return changed.join() === awaited.join() ? null : changed;
  };
  return awaitedProducts.change(next, { bucket, tellUser: false });
}
