/*
 * Finds the name under which a channel is shown: first the text of the language, then a Chinese
 * name, and at last the channel's own English one. GCash in German goes all the way to the last.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import type { AntomChannel, AntomMethodType } from './channels';

type Chinese = readonly [simplified: string, traditional: string];

/** Brands that only Chinese explains. */
const CHINESE_NAMES: Partial<Record<AntomMethodType, Chinese>> = {
  JKOPAY: ['街口支付', '街口支付'],
  PAYNOW: ['PayNow 即时转账', 'PayNow 即時轉帳'],
  KPLUS: ['开泰银行 K PLUS', '開泰銀行 K PLUS'],
  BILLEASE: ['BillEase 先买后付', 'BillEase 先買後付'],
  KREDIVO: ['Kredivo 分期', 'Kredivo 分期'],
  IDEAL: ['iDEAL 网银', 'iDEAL 網銀'],
  BLIK: ['BLIK 即时支付', 'BLIK 即時支付'],
  BANCONTACT: ['Bancontact 银行卡', 'Bancontact 銀行卡'],
  EPS: ['EPS 网银转账', 'EPS 網銀轉帳'],
  PAYU: ['PayU 网银', 'PayU 網銀'],
  PAGALEVE: ['Pagaleve 分期', 'Pagaleve 分期'],
};

/** "Kreditkarte", "GCash" */
export function getAntomChannelName({ type, nameEn }: AntomChannel, locale: string): string {
  // Partial, so that a missing name is undefined and not a type error.
  const names: Partial<Record<AntomMethodType, string>> = textsIn(locale, CHECKOUT_TEXTS).methods
    .names;
  return names[type] ?? inChinese(CHINESE_NAMES[type], locale) ?? nameEn;
}

/**
 * Undefined for other languages and for brands without an entry, which is why AlipayHK keeps its
 * name in zh-TW.
 */
function inChinese(texts: Chinese | undefined, locale: string): string | undefined {
  const code = normalizeSupportedLocale(locale);
  if (code === 'zh') return texts?.[0];
  return code === 'zh-Hant' ? texts?.[1] : undefined;
}
