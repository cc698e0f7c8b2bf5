/*
 * Adds the compute balance as grouped text to the wallet's state. An unknown balance stays null
 * and does not become 0, so a view can tell the two apart.
 */
import { groupCount } from '@/kernel/i18n/group-amount';
import { useValue } from '@/kernel/signals/use-value';
import { type WalletState, walletStore } from './wallet-store';

interface WalletBalance extends WalletState {
  /** Null while a signed-in account's balance is not known. */
  formattedBalance: string | null;
}

export function useWalletBalance(): WalletBalance {
  const state = useValue(walletStore);
  const { computeBalance } = state;
  return {
    ...state,
    formattedBalance: computeBalance === null ? null : groupCount(computeBalance),
  };
}
