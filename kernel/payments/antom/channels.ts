/**
 * Turns one table of rows into everything the app knows of the channels: the union of method
 * types, a list in the order of offering, a map by type and the list without hidden ones. The type
 * of a method is derived from the rows, so a channel is added by adding a row, and tables keyed by
 * every method then ask for their entry. List and map share the same channel objects.
 */
export type AntomRegion = 'GREATER_CHINA' | 'GLOBAL' | 'SE_ASIA' | 'EUROPE' | 'LATAM';

/** The order is that in which they are offered. */
const ROWS = [
  ['ALIPAY_CN', 'alipay', 'GREATER_CHINA', 'CNY', '🇨🇳', 'Alipay'],
  ['ALIPAY_HK', 'alipayhk', 'GREATER_CHINA', 'HKD', '🇭🇰', 'AlipayHK'],
  ['JKOPAY', 'jkopay', 'GREATER_CHINA', 'TWD', '🇹🇼', 'JKOPay'],
  ['CARD', 'card', 'GLOBAL', 'USD', '💳', 'Credit Card'],
  ['JCB', 'jcb', 'GLOBAL', 'USD', '💳', 'JCB Card'],
  ['APPLEPAY', 'applepay', 'GLOBAL', 'USD', '🍏', 'Apple Pay'],
  ['GOOGLEPAY', 'googlepay', 'GLOBAL', 'USD', '🌐', 'Google Pay'],
  ['GCASH', 'gcash', 'SE_ASIA', 'PHP', '🇵🇭', 'GCash'],
  ['TNG', 'tng', 'SE_ASIA', 'MYR', '🇲🇾', "Touch 'n Go"],
  ['PAYNOW', 'paynow', 'SE_ASIA', 'SGD', '🇸🇬', 'PayNow'],
  ['RABBIT_LINE_PAY', 'linepay', 'SE_ASIA', 'THB', '🇹🇭', 'LINE Pay'],
  ['KPLUS', 'kplus', 'SE_ASIA', 'THB', '🇹🇭', 'K PLUS'],
  ['BOOST', 'boost', 'SE_ASIA', 'MYR', '🇲🇾', 'Boost'],
  ['BILLEASE', 'billease', 'SE_ASIA', 'PHP', '🇵🇭', 'BillEase BNPL'],
  ['KREDIVO', 'kredivo', 'SE_ASIA', 'IDR', '🇮🇩', 'Kredivo Installment'],
  ['IDEAL', 'ideal', 'EUROPE', 'EUR', '🇳🇱', 'iDEAL | Wero'],
  ['BLIK', 'blik', 'EUROPE', 'PLN', '🇵🇱', 'BLIK'],
  ['BANCONTACT', 'bancontact', 'EUROPE', 'EUR', '🇧🇪', 'Bancontact'],
  ['EPS', 'eps', 'EUROPE', 'EUR', '🇦🇹', 'EPS'],
  ['PAYU', 'payu', 'EUROPE', 'PLN', '🇵🇱', 'PayU'],
  ['BANCOMATPAY', 'bancomatpay', 'EUROPE', 'EUR', '🇮🇹', 'BANCOMAT Pay'],
  ['PIX', 'pix', 'LATAM', 'BRL', '🇧🇷', 'Pix Instant Pay'],
  ['MERCADOPAGO_BR', 'mercadopago', 'LATAM', 'BRL', '🇧🇷', 'Mercado Pago'],
  ['PAGALEVE', 'pagaleve', 'LATAM', 'BRL', '🇧🇷', 'Pagaleve BNPL'],
  ['WECHAT_PAY', 'wechat', 'GREATER_CHINA', 'CNY', '🇨🇳', 'WeChat Pay'],
] as const satisfies [string, string, AntomRegion, string, string, string][];

/**
 * Taken from the first place of each row. It needs the `as const` above; without it this would be
 * just string.
 */
export type AntomMethodType = (typeof ROWS)[number][0];

/**
 * A row with names, plus the two marks that no row carries.
 */
export interface AntomChannel {
  /** As an order names it. */
  type: AntomMethodType;
  /**
   * In lower case, and not always the type in small letters: RABBIT_LINE_PAY has "linepay".
   */
  key: string;
  regionCategory: AntomRegion;
  /** In which it charges. */
  currency: string;
  /**
   * An emoji; global methods have a card or another sign instead of a flag.
   */
  flag: string;
  nameEn: string;
  /** Not offered, though whoever has chosen it before may pay by it. */
  hidden?: true;
  /**
   * Set together with `hidden`, and absent, not false, on the others.
   */
  disabled?: true;
}

/**
 * Keeps the order of the rows. Spreading false adds no keys, so only WECHAT_PAY gets the two
 * marks.
 */
export const ANTOM_CHANNELS: readonly AntomChannel[] = ROWS.map(
  ([type, key, regionCategory, currency, flag, nameEn]) => ({
    type,
    key,
    regionCategory,
    currency,
    flag,
    nameEn,
    // This channel is still under review.
    ...(type === 'WECHAT_PAY' && { hidden: true, disabled: true }),
  }),
);

/**
 * The cast promises a channel for each known type. A type from elsewhere still gives undefined, so
 * an order falls back to ALIPAY_CN for it.
 */
export const ANTOM_CHANNEL_MAP = Object.fromEntries(
  ANTOM_CHANNELS.map((channel) => [channel.type, channel]),
) as Readonly<Record<AntomMethodType, AntomChannel>>;

/**
 * 24 of the 25 channels; the map still finds the hidden one.
 */
export const VISIBLE_ANTOM_CHANNELS = ANTOM_CHANNELS.filter(({ hidden }) => !hidden);
