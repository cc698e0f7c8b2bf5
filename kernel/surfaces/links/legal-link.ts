import { activeLocale } from '@/kernel/i18n/active-locale';
import { LINKS_TEXTS } from '@/kernel/i18n/english/links';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { leaveForLink } from './leave-for-link';

/** Opens a legal page in the language of the app, or says why it didn't. */
export async function openLegalPage(link: string): Promise<void> {
  const texts = textsNow(LINKS_TEXTS);
  const failure = await leaveForLink(legalLinkIn(activeLocale(), link), {
    failed: texts.legalLinkFailed,
    failedCopied: texts.legalLinkFailedCopied,
    failedAt: texts.legalLinkFailedAt,
  });
  if (failure !== null) showToast(failure, { type: 'warning' });
}

/** The legal pages are in Chinese unless they are asked for another language. */
export function legalLinkIn(locale: LocaleCode, link: string): string {
  if (!link || locale === 'zh') return link;
  return `${link}${link.includes('?') ? '&' : '?'}lang=${encodeURIComponent(locale)}`;
}
