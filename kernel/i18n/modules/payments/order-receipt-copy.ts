/*
 * Gives the heading of the purchase history in the reader's language: one table for each locale
 * code, from which `orderReceiptCopy` picks by locale tag.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface OrderReceiptCopy {
  history: string;
}

/**
 * `WholeLocaleDicts` demands an entry for each `LocaleCode`, so a newly added language stops
 * compiling here until its text exists.
 */
const ORDER_RECEIPT_DICTS: WholeLocaleDicts<OrderReceiptCopy> = {
  en: { history: 'Purchase history' },
  zh: { history: '购买记录' },
  'zh-Hant': { history: '購買紀錄' },
  de: { history: 'Käufe' },
  ja: { history: '購入履歴' },
  fr: { history: 'Historique des achats' },
  es: { history: 'Historial de compras' },
  ar: { history: 'سجل المشتريات' },
  ko: { history: '구매 내역' },
  pt: { history: 'Histórico de compras' },
  it: { history: 'Cronologia acquisti' },
  nl: { history: 'Aankoopgeschiedenis' },
  ru: { history: 'История покупок' },
  hi: { history: 'खरीदारी का इतिहास' },
  sv: { history: 'Köphistorik' },
  tr: { history: 'Satın alma geçmişi' },
  id: { history: 'Riwayat pembelian' },
  no: { history: 'Kjøpshistorikk' },
  th: { history: 'ประวัติการซื้อ' },
  vi: { history: 'Lịch sử mua hàng' },
};

export function orderReceiptCopy(locale: string): OrderReceiptCopy {
  // The fallback is the table's own `en` entry, so it adds no second English wording.
  return resolveLocaleDict(locale, ORDER_RECEIPT_DICTS, ORDER_RECEIPT_DICTS.en);
}
