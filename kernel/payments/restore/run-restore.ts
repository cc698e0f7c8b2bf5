import { AUTH_REQUIRED } from '@/kernel/payments/checkout-result';
import { runOnStoreLine } from '@/kernel/payments/store/store-line';
import { restoreStoreEntitlements } from '@/kernel/payments/store/store-restore';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';

export interface StoreRestoreReport {
  /**
   * "restored-elsewhere": the account has changed meanwhile, and the one before has got them; "needs-account": the
   * gateway wants a fresh sign-in.
   */
  report: 'restored' | 'restored-elsewhere' | 'none' | 'needs-account' | 'failed';
  /** Of the products that came back. */
  ids: readonly string[];
}

/** Brings back what was bought in the phone's store. Never rejects. */
export function runStoreRestore(): Promise<StoreRestoreReport> {
  return runOnStoreLine('restore', restore).catch(() => ({ report: 'failed', ids: [] }));
}

async function restore(): Promise<StoreRestoreReport> {
  const owner = workspaceCacheBucket();
  const result = await restoreStoreEntitlements();
  if (!result.ok) {
    return { report: result.reason === AUTH_REQUIRED ? 'needs-account' : 'failed', ids: [] };
  }
  const { ids } = result;
  if (ids.length === 0) return { report: 'none', ids };
  if (!stillCurrentWorkspace(owner)) return { report: 'restored-elsewhere', ids };
  void walletStore.reread();
  return { report: 'restored', ids };
}
