import { createCell, type Source } from '@/kernel/signals/cell';

/** A purchase that the phone's store vouches for. */
export interface StorePurchase {
  /** Names this one payment. */
  token: string;
  /** As the store names it. */
  productId: string;
  /** Who asked for it (`account-mark.ts`); null when the store doesn't say. */
  mark: string | null;
  /** The proof, as the pay gateway checks it. */
  evidence: string;
  /** In milliseconds; 0 when the store doesn't say. */
  boughtAt: number;
  /** False while the money is on its way: nobody gets anything for it yet. */
  isPaid: boolean;
  /** The store still waits to hear that it was handed over. */
  isOpen: boolean;
  /** Tells the store. Rejects when it was not reached. */
  finish(): Promise<void>;
}

/** Without a purchase nothing is there yet: the membership begins when the one that runs ends. */
export type StorePurchaseResult =
  { ok: true; purchase: StorePurchase | null } | { ok: false; reason: string };

export type StoreRestoreTickets =
  { ok: true; purchases: StorePurchase[] } | { ok: false; reason: string };

type StorePurchasePort = (productId: string) => Promise<StorePurchaseResult>;
type StoreRestorePort = () => Promise<StoreRestoreTickets>;

interface StorePorts {
  purchase: StorePurchasePort | null;
  restore: StoreRestorePort | null;
}

const NO_STORE: StorePorts = { purchase: null, restore: null };

const ports = createCell(NO_STORE);

/** How one buys from the phone's store, if it has one: the billing adapter fills this in. */
export const storePorts: Source<StorePorts> = ports;

export function registerStorePorts(store: StorePorts | null): void {
  ports.set(store ?? NO_STORE);
}

export function hasStorePurchasePort(): boolean {
  return ports.get().purchase !== null;
}

export function hasStoreRestorePort(): boolean {
  return ports.get().restore !== null;
}

export async function purchaseStoreProduct(productId: string): Promise<StorePurchaseResult> {
  const id = productId.trim();
  if (!id) return { ok: false, reason: 'store_failed' };
  const { purchase } = ports.get();
  return guarded(purchase && (() => purchase(id)));
}

export async function restoreStorePurchases(): Promise<StoreRestoreTickets> {
  return guarded(ports.get().restore);
}

async function guarded<Outcome>(
  ask: (() => Promise<Outcome>) | null,
): Promise<Outcome | { ok: false; reason: string }> {
  if (!ask) return { ok: false, reason: 'store_module_unavailable' };
  try {
    return await ask();
  } catch {
    return { ok: false, reason: 'store_failed' };
  }
}
