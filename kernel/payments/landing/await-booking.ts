import { isSignedIn } from '@/kernel/session/session-settle';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { creditsLanded, tierLanded } from './landed-gain';

const WAITS_MS = [2000, 3000, 5000, 10_000, 20_000, 40_000];

/**
 * After a payment: the server may book it a moment later. Reads the wallet until it shows what was bought, so that nobody
 * is asked for the same money again.
 */
export async function awaitBooking(then: WalletState): Promise<void> {
  const bucket = workspaceCacheBucket();
  await walletStore.reread();
  // At a start nobody knew yet what there was.
  const isKnown = then.computeSource !== 'ready' && then.membershipSource !== 'ready';
  const before = isKnown ? then : walletStore.getState();
  for (const wait of WAITS_MS) {
    const now = walletStore.getState();
    const hasCome = creditsLanded(before, now) !== null || tierLanded(before, now) !== null;
    if (hasCome || !isSignedIn()) return;
    await new Promise((resolve) => setTimeout(resolve, wait));
    if (!stillCurrentWorkspace(bucket)) return;
    await walletStore.reread();
  }
}
