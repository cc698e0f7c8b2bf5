import { walletStore } from './wallet-store';

/** The balance before something is paid from it: read anew before it counts as too low. Null while it is unknown. */
export async function readCreditsFor(price: number): Promise<number | null> {
  await walletStore.hydrateCompute();
  const { computeBalance } = walletStore.get();
  if (computeBalance !== null && computeBalance < price) await walletStore.hydrateCompute(true);
  return walletStore.get().computeBalance;
}
