import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { shareWork } from '@/kernel/creation/share/share-work';
import { appShareLink } from '@/kernel/env/share-link';
import { MARKET_TEXTS } from '@/kernel/i18n/modules/market/en';
import { textsNow } from '@/kernel/i18n/texts';
import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';

export async function shareApp({ appId, title, subtitle }: CatalogApp): Promise<void> {
  const url = appShareLink(appId);
  const text = [title, subtitle.trim(), url].filter(Boolean).join('\n');
  const outcome = await shareWork({ title, text, url });
  const { shareOpened, shareCopied, shareFailed } = textsNow(MARKET_TEXTS);
  const told = { opened: shareOpened, copied: shareCopied, failed: shareFailed, cancel: null };
  if (told[outcome]) showToast(told[outcome]);
}

export async function copyAppLink(appId: string): Promise<void> {
  const isCopied = await copyText(appShareLink(appId));
  const { linkCopied, shareFailed } = textsNow(MARKET_TEXTS);
  showToast(isCopied ? linkCopied : shareFailed);
}
