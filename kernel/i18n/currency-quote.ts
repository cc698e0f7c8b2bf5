import { groupAmount } from './group-amount';

/** In the order of the currency picker. */
export const CURRENCY_SYMBOLS = {
  USD: 'US$',
  HKD: 'HK$',
  CNY: '¥',
  SGD: 'S$',
  PHP: '₱',
  MYR: 'RM',
  THB: '฿',
  EUR: '€',
  BRL: 'R$',
  PLN: 'zł',
  IDR: 'Rp',
  TWD: 'NT$',
} as const;

type QuotedCurrency = keyof typeof CURRENCY_SYMBOLS;

export const QUOTED_CURRENCIES = Object.keys(CURRENCY_SYMBOLS) as readonly QuotedCurrency[];

export interface PricedItem {
  readonly priceUsd?: number;
  readonly priceCny?: number;
}

export interface QuotedPrice {
  currency: QuotedCurrency;
  amount: number;
}

export interface FormattedPrice {
  symbol: string;
  amount: string;
  display: string;
}

/** Fixed rates from the US dollar, and the decimals that each price is rounded to. */
const CONVERTED: Readonly<
  Record<string, { currency: QuotedCurrency; rate: number; decimals: 0 | 2 }>
> = {
  SGD: { currency: 'SGD', rate: 1.35, decimals: 2 },
  PHP: { currency: 'PHP', rate: 57, decimals: 0 },
  MYR: { currency: 'MYR', rate: 4.65, decimals: 2 },
  THB: { currency: 'THB', rate: 36, decimals: 0 },
  EUR: { currency: 'EUR', rate: 0.92, decimals: 2 },
  BRL: { currency: 'BRL', rate: 5.6, decimals: 2 },
  PLN: { currency: 'PLN', rate: 3.95, decimals: 2 },
  IDR: { currency: 'IDR', rate: 15800, decimals: 0 },
  TWD: { currency: 'TWD', rate: 32, decimals: 0 },
};

const CNY_PER_USD = 7.2;
const HKD_PER_USD = 7.82;
const HKD_PER_CNY = 1.09;

/**
 * A price pair in the asked currency. Dollars and yuan are list prices and never converted into each other: what has
 * no price in the one is quoted in the other.
 */
export function quotedPrice(item: PricedItem, currency = 'USD'): QuotedPrice {
  const asked = currency.toUpperCase();
  const usd = present(item.priceUsd);
  const cny = present(item.priceCny);
  const converted = Object.hasOwn(CONVERTED, asked) ? CONVERTED[asked] : undefined;
  if (converted) {
    const base = usd ?? (cny ?? 0) / CNY_PER_USD;
    const amount = roundTo(base * converted.rate, converted.decimals);
    return { currency: converted.currency, amount };
  }
  if (asked === 'HKD' && usd !== null) {
    return { currency: 'HKD', amount: roundTo(usd * HKD_PER_USD, 2) };
  }
  if (asked === 'HKD' && cny !== null) {
    return { currency: 'HKD', amount: roundTo(cny * HKD_PER_CNY, 2) };
  }
  if (cny !== null && (asked === 'CNY' || usd === null)) return { currency: 'CNY', amount: cny };
  return { currency: 'USD', amount: usd ?? item.priceUsd ?? 0 };
}

export function formatPrice(item: PricedItem, currency = 'USD'): FormattedPrice {
  const quote = quotedPrice(item, currency);
  const symbol = CURRENCY_SYMBOLS[quote.currency];
  const amount = groupAmount(quote.amount, CONVERTED[quote.currency]?.decimals ?? 2);
  return { symbol, amount, display: `${symbol}${amount}` };
}

export function isQuotedCurrency(code: string): code is QuotedCurrency {
  return Object.hasOwn(CURRENCY_SYMBOLS, code);
}

/** For prices that are put together elsewhere. @public */
export function getCurrencySymbol(code: string): string {
  return isQuotedCurrency(code) ? CURRENCY_SYMBOLS[code] : CURRENCY_SYMBOLS.USD;
}

/** Prices start in dollars everywhere; neither region nor language changes that. @public */
export function detectDeviceCurrency(): QuotedCurrency {
  return 'USD';
}

function present(price: number | undefined): number | null {
  return price !== undefined && Number.isFinite(price) && price > 0 ? price : null;
}

/** On the doubles as they come: real payments are charged by this rounding. */
function roundTo(amount: number, decimals: 0 | 2): number {
  const factor = 10 ** decimals;
  return Math.round(amount * factor) / factor;
}
