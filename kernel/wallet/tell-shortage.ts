import { WALLET_TEXTS } from '@/kernel/i18n/english/wallet';
import { textsNow } from '@/kernel/i18n/texts';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { walletStore } from './wallet-store';

/** Says that there are too few credits for something, and leads to where they are sold, and from there back. */
export function tellShortage(words: string, onBack?: () => void): void {
  // Something may have been booked since: the next press knows.
  void walletStore.hydrateCompute(true);
  const action = { label: textsNow(WALLET_TEXTS).topUp, onPress: topUp };
  showToast(words, { type: 'warning', action });

  function topUp() {
    openCompute();
    if (onBack) void whenStageFree().then(onBack);
  }
}
