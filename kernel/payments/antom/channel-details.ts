/** For checkouts that explain each way to pay. @public */

import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import type { AntomChannel, AntomMethodType } from './channels';

/**
 * A row with names to its places, so that readers don't depend on positions.
 */
interface AntomChannelDetails {
  /**
   * Region and subtitle stand here in English and Chinese only; texts in further languages come
   * from the checkout texts.
   */
  regionEn: string;
  regionZh: string;
  /** A short word of praise, in Chinese. */
  badge: string;
  /**
   * The last resort, for a language that has neither a text of its own nor a Chinese line.
   */
  subtitleEn: string;
  subtitleZh: string;
  /**
   * In traditional characters. Region and badge have no such form.
   */
  subtitleHant: string;
}

/**
 * In the order regionEn, regionZh, badge, subtitleEn, subtitleZh, subtitleHant. All six are plain
 * strings, so two that are swapped still compile and show up only on the screen.
 */
type Row = readonly [string, string, string, string, string, string];

/**
 * The full Record makes a method that is added to the channels without a row here a compile error.
 */
const ROWS: Readonly<Record<AntomMethodType, Row>> = {
  ALIPAY_CN: [
    'Mainland China',
    '中国大陆',
    '国内首选',
    'Instant QR / App checkout',
    '扫码或 App 即时付款',
    '掃碼或 App 即時付款',
  ],
  ALIPAY_HK: [
    'Hong Kong',
    '中国香港',
    '香港首选',
    'Exclusive HKD payment',
    '港币专属支付',
    '港幣專屬支付',
  ],
  JKOPAY: [
    'Taiwan',
    '中国台湾',
    '台湾首选',
    'Taiwan mobile wallet',
    '台湾手机钱包',
    '台灣手機錢包',
  ],
  CARD: [
    'Global',
    '全球',
    'Visa / Master',
    'Visa & Mastercard',
    '支持 Visa 和 Mastercard',
    '支援 Visa 和 Mastercard',
  ],
  JCB: ['Global', '全球', 'JCB 专道', 'JCB International Card', 'JCB 国际卡', 'JCB 國際卡'],
  APPLEPAY: [
    'Apple Devices',
    '苹果设备',
    '苹果极速付',
    'Apple biometric pay',
    '面容或指纹付款',
    '臉部或指紋付款',
  ],
  GOOGLEPAY: [
    'Android / Web',
    '安卓 / 网页',
    '谷歌快付',
    'Google 1-click pay',
    'Google 一键付款',
    'Google 一鍵付款',
  ],
  GCASH: [
    'Philippines',
    '菲律宾',
    '菲律宾首选',
    'Top Philippine e-wallet',
    '菲律宾常用电子钱包',
    '菲律賓常用電子錢包',
  ],
  TNG: [
    'Malaysia',
    '马来西亚',
    '大马首选',
    'Top Malaysia e-wallet',
    '马来西亚常用电子钱包',
    '馬來西亞常用電子錢包',
  ],
  PAYNOW: [
    'Singapore',
    '新加坡',
    '狮城极速付',
    'Singapore instant transfer',
    '新加坡即时转账',
    '新加坡即時轉帳',
  ],
  RABBIT_LINE_PAY: [
    'Thailand',
    '泰国',
    '泰国推荐',
    'Thailand mobile payment',
    '泰国手机支付',
    '泰國手機支付',
  ],
  KPLUS: [
    'Thailand',
    '泰国',
    '开泰银行',
    'Kasikornbank Mobile',
    '开泰银行手机银行',
    '開泰銀行手機銀行',
  ],
  BOOST: [
    'Malaysia',
    '马来西亚',
    '快捷钱包',
    'Malaysia lifestyle e-wallet',
    '马来西亚生活钱包',
    '馬來西亞生活錢包',
  ],
  BILLEASE: [
    'Philippines',
    '菲律宾',
    '先买后付',
    'Philippines BNPL',
    '菲律宾先买后付',
    '菲律賓先買後付',
  ],
  KREDIVO: [
    'Indonesia',
    '印度尼西亚',
    '印尼分期',
    'Indonesia installment',
    '印尼分期付款',
    '印尼分期付款',
  ],
  IDEAL: [
    'Netherlands',
    '荷兰',
    '荷兰首选',
    'Netherlands top online banking',
    '荷兰常用网银',
    '荷蘭常用網銀',
  ],
  BLIK: [
    'Poland',
    '波兰',
    '波兰首选',
    'Poland instant banking',
    '波兰即时银行支付',
    '波蘭即時銀行支付',
  ],
  BANCONTACT: [
    'Belgium',
    '比利时',
    '比利时标配',
    'Belgium payment scheme',
    '比利时银行卡支付',
    '比利時銀行卡支付',
  ],
  EPS: [
    'Austria',
    '奥地利',
    '奥地利直连',
    'Austrian electronic payment',
    '奥地利网银支付',
    '奧地利網銀支付',
  ],
  PAYU: ['Poland', '波兰', '中欧流行', 'Central Europe banking', '中欧网银支付', '中歐網銀支付'],
  BANCOMATPAY: [
    'Italy',
    '意大利',
    '意国首选',
    'Italy national banking',
    '意大利银行支付',
    '義大利銀行支付',
  ],
  PIX: ['Brazil', '巴西', '巴西国民付', 'Brazil instant payments', '巴西即时支付', '巴西即時支付'],
  MERCADOPAGO_BR: [
    'Brazil',
    '巴西',
    '拉美巨头',
    'Latin America top wallet',
    '拉美常用钱包',
    '拉美常用錢包',
  ],
  PAGALEVE: [
    'Brazil',
    '巴西',
    '4期免息',
    'Brazil 4x split payment',
    '巴西分四期付款',
    '巴西分四期付款',
  ],
  WECHAT_PAY: [
    'Mainland China',
    '中国大陆',
    '审核中',
    'WeChat Pay channel',
    '微信支付',
    '微信支付',
  ],
};

/**
 * Needs a type that has a row: for a method unknown to this release the lookup gives undefined,
 * and taking it apart throws.
 */
function antomChannelDetails(type: AntomMethodType): AntomChannelDetails {
  // Takes the row apart by position, so this line and the Row type have to change together.
  const [regionEn, regionZh, badge, subtitleEn, subtitleZh, subtitleHant] = ROWS[type];
  return { regionEn, regionZh, badge, subtitleEn, subtitleZh, subtitleHant };
}

/** One line on what the channel is. */
export function getAntomChannelSubtitle({ type }: AntomChannel, locale: string): string {
  // Read as partial, because a language need not explain each method; a gap gives undefined and
  // lets the next source speak.
  const subtitles: Partial<Record<AntomMethodType, string>> = textsIn(locale, CHECKOUT_TEXTS)
    .methods.subtitles;
  const { subtitleEn, subtitleZh, subtitleHant } = antomChannelDetails(type);
  // Brings variants of a tag to one code, so that zh-TW finds the traditional line.
  const code = normalizeSupportedLocale(locale);
  // Undefined for every code but these two.
  const ownLine = { zh: subtitleZh, 'zh-Hant': subtitleHant }[code as string];
  // The text of the language wins, then the Chinese line, then English. In English, CARD takes
  // "Global credit and debit cards" from the texts, while TNG has none there and falls to "Top
  // Malaysia e-wallet". In zh-TW, TNG stops at the second step.
  return subtitles[type] ?? ownLine ?? subtitleEn;
}
