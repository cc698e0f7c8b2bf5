import { openInBrowser } from '@/kernel/platform/open-in-browser';
import { openWalletApp } from '@/kernel/platform/open-wallet-app';

const WEB_PAGE = /^https?:/i;

/** Opens where one pays: the first address that something takes. False when nothing did. */
export async function openCashier(...addresses: (string | undefined)[]): Promise<boolean> {
  for (const address of addresses) {
    if (!address) continue;
    const open = WEB_PAGE.test(address) ? openInBrowser : openWalletApp;
    if (await open(address)) return true;
  }
  return false;
}
