/*
 * Shares an app's link or copies it, and hands over the texts for telling the user. These are
 * fetched at the moment of the call, as the functions run outside a component.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { shareAndTell } from '@/kernel/creation/share/share-and-tell';
import { appShareLink } from '@/kernel/env/share-link';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { textsNow } from '@/kernel/i18n/texts';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';

export async function shareApp({ appId, title, subtitle }: CatalogApp): Promise<void> {
  const url = appShareLink(appId);
  // Empty parts drop out: title "Tea" with a blank subtitle gives two lines, "Tea" and the link.
  const text = [title, subtitle.trim(), url].filter(Boolean).join('\n');
  await shareAndTell({ title, text, url }, textsNow(MARKET_TEXTS));
}

export async function copyAppLink(appId: string): Promise<void> {
  await copyAndTell(appShareLink(appId), textsNow(MARKET_TEXTS).linkCopied);
}
