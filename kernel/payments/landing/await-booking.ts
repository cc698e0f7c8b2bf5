import { isSignedIn } from '@/kernel/session/session-settle';
import type { GuestGain } from '@/kernel/wallet/guest-record';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { Payer } from './land-payment';
import { creditsLanded } from './landed-gain';

const WAITS_MS = [2000, 3000, 5000, 10_000, 20_000, 40_000];

/**
 * After a payment: the server may book it a moment later. Reads the wallet until it shows what was bought, so that nobody
 * is asked for the same money again.
 */
export async function awaitBooking(
  payer: Payer,
  before: WalletState,
  gain?: GuestGain,
): Promise<void> {
  const bucket = workspaceCacheBucket();
  await walletStore.reread();
  // What a guest has bought is on the device already, and what another account has is never shown here.
  if (!isSignedIn() || payer === 'guest' || payer === 'another') return;
  for (const wait of WAITS_MS) {
    if (gain && isBooked(gain, before, walletStore.getState())) return;
    await new Promise((resolve) => setTimeout(resolve, wait));
    if (!stillCurrentWorkspace(bucket)) return;
    await walletStore.reread();
  }
}

/** Never true for credits of which some are spent by now, nor at a start, when nobody knew yet what there was. */
function isBooked({ credits, tier, period }: GuestGain, before: WalletState, now: WalletState) {
  const hasTier = now.membershipTier === tier && now.membershipPeriod === period;
  if (tier && !hasTier) return false;
  return credits > 0 ? creditsLanded(before, now, credits) !== null : hasTier;
}
