import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import type { AntomMethodType } from './channels';

/** By the letters of a region in the language tag, or by the currency. The first row that fits holds. */
const REGIONS: readonly [letters: string | null, currency: string, AntomMethodType][] = [
  ['hk', 'HKD', 'ALIPAY_HK'],
  ['tw', 'TWD', 'JKOPAY'],
  ['sg', 'SGD', 'PAYNOW'],
  ['ph', 'PHP', 'GCASH'],
  ['my', 'MYR', 'TNG'],
  ['th', 'THB', 'RABBIT_LINE_PAY'],
  ['id', 'IDR', 'KREDIVO'],
  ['br', 'BRL', 'PIX'],
  ['pl', 'PLN', 'BLIK'],
  [null, 'EUR', 'IDEAL'],
];

/** The way to pay that is offered first. Callers hand in the currency in which they show prices. */
export function getSmartDefaultAntomChannel(locale = 'zh', currency = 'CNY'): AntomMethodType {
  const tag = locale.toLowerCase();
  const money = currency.toUpperCase();
  const region = REGIONS.find(
    ([letters, code]) => code === money || (letters !== null && tag.includes(letters)),
  );
  if (region) return region[2];
  const isChinese = normalizeSupportedLocale(locale).startsWith('zh');
  return isChinese || money === 'CNY' ? 'ALIPAY_CN' : 'CARD';
}
