/*
 * Translates the top-up label into twenty languages.
 */
import type { LocaleText } from '@/kernel/i18n/translate';

/**
 * The trailing › belongs to each string, so code showing the label should not append its own
 * arrow.
 */
export const TOP_UP_DICT: LocaleText = {
  en: 'Top up ›',
  zh: '充值 ›',
  'zh-Hant': '儲值 ›',
  de: 'Aufladen ›',
  ja: 'チャージ ›',
  fr: 'Recharger ›',
  es: 'Recargar ›',
  ar: 'شحن ›',
  ko: '충전 ›',
  pt: 'Recarregar ›',
  it: 'Ricarica ›',
  nl: 'Opwaarderen ›',
  ru: 'Пополнить ›',
  hi: 'रीचार्ज ›',
  sv: 'Ladda på ›',
  tr: 'Yükle ›',
  id: 'Isi ulang ›',
  no: 'Fyll på ›',
  th: 'เติมเงิน ›',
  vi: 'Nạp tiền ›',
};
