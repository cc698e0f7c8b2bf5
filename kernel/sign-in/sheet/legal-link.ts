import type { LocaleCode } from '@/kernel/i18n/locale';

/** The legal pages are in Chinese unless they are asked for another language. */
export function legalLinkIn(locale: LocaleCode, link: string): string {
  if (!link || locale === 'zh') return link;
  return `${link}${link.includes('?') ? '&' : '?'}lang=${encodeURIComponent(locale)}`;
}
