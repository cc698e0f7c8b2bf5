export type AntomRegion = 'GREATER_CHINA' | 'GLOBAL' | 'SE_ASIA' | 'EUROPE' | 'LATAM';

/** The order is that in which they are offered. */
const ROWS = [
  ['ALIPAY_CN', 'GREATER_CHINA', 'CNY', '🇨🇳', 'Alipay'],
  ['ALIPAY_HK', 'GREATER_CHINA', 'HKD', '🇭🇰', 'AlipayHK'],
  ['JKOPAY', 'GREATER_CHINA', 'TWD', '🇹🇼', 'JKOPay'],
  ['CARD', 'GLOBAL', 'USD', '💳', 'Credit Card'],
  ['JCB', 'GLOBAL', 'USD', '💳', 'JCB Card'],
  ['APPLEPAY', 'GLOBAL', 'USD', '🍏', 'Apple Pay'],
  ['GOOGLEPAY', 'GLOBAL', 'USD', '🌐', 'Google Pay'],
  ['GCASH', 'SE_ASIA', 'PHP', '🇵🇭', 'GCash'],
  ['TNG', 'SE_ASIA', 'MYR', '🇲🇾', "Touch 'n Go"],
  ['PAYNOW', 'SE_ASIA', 'SGD', '🇸🇬', 'PayNow'],
  ['RABBIT_LINE_PAY', 'SE_ASIA', 'THB', '🇹🇭', 'LINE Pay'],
  ['KPLUS', 'SE_ASIA', 'THB', '🇹🇭', 'K PLUS'],
  ['BOOST', 'SE_ASIA', 'MYR', '🇲🇾', 'Boost'],
  ['BILLEASE', 'SE_ASIA', 'PHP', '🇵🇭', 'BillEase BNPL'],
  ['KREDIVO', 'SE_ASIA', 'IDR', '🇮🇩', 'Kredivo Installment'],
  ['IDEAL', 'EUROPE', 'EUR', '🇳🇱', 'iDEAL | Wero'],
  ['BLIK', 'EUROPE', 'PLN', '🇵🇱', 'BLIK'],
  ['BANCONTACT', 'EUROPE', 'EUR', '🇧🇪', 'Bancontact'],
  ['EPS', 'EUROPE', 'EUR', '🇦🇹', 'EPS'],
  ['PAYU', 'EUROPE', 'PLN', '🇵🇱', 'PayU'],
  ['BANCOMATPAY', 'EUROPE', 'EUR', '🇮🇹', 'BANCOMAT Pay'],
  ['PIX', 'LATAM', 'BRL', '🇧🇷', 'Pix Instant Pay'],
  ['MERCADOPAGO_BR', 'LATAM', 'BRL', '🇧🇷', 'Mercado Pago'],
  ['PAGALEVE', 'LATAM', 'BRL', '🇧🇷', 'Pagaleve BNPL'],
  ['WECHAT_PAY', 'GREATER_CHINA', 'CNY', '🇨🇳', 'WeChat Pay'],
] as const satisfies [string, AntomRegion, string, string, string][];

export type AntomMethodType = (typeof ROWS)[number][0];

export interface AntomChannel {
  /** As an order names it. */
  type: AntomMethodType;
  regionCategory: AntomRegion;
  /** In which it charges. */
  currency: string;
  flag: string;
  nameEn: string;
  /** Not offered, though whoever has chosen it before may pay by it. */
  hidden?: true;
}

const ANTOM_CHANNELS: readonly AntomChannel[] = ROWS.map(
  ([type, regionCategory, currency, flag, nameEn]) => ({
    type,
    regionCategory,
    currency,
    flag,
    nameEn,
    // Still under review there.
    ...(type === 'WECHAT_PAY' && { hidden: true }),
  }),
);

export const ANTOM_CHANNEL_MAP = Object.fromEntries(
  ANTOM_CHANNELS.map((channel) => [channel.type, channel]),
) as Readonly<Record<AntomMethodType, AntomChannel>>;

export const VISIBLE_ANTOM_CHANNELS = ANTOM_CHANNELS.filter(({ hidden }) => !hidden);
