/*
 * Pins the quoted prices in all twelve currencies, and the rounding and grouping of amounts.
 */
import { formatPrice, isQuotedCurrency, QUOTED_CURRENCIES, quotedPrice } from './currency-quote';
import { groupAmount, groupCount } from './group-amount';

// With 72 yuan alone, the dollar column stays ¥72. Others go through 72 / 7.2 = 10 dollars, hence
// S$13.5, but Hong Kong takes 72 × 1.09 = 78.48 directly.
test.each([
  [
    { priceUsd: 9.9, priceCny: 69 },
    'US$9.9 HK$77.42 ¥69 S$13.37 ₱564 RM46.04 ฿356 €9.11 R$55.44 zł39.11 Rp156,420 NT$317',
  ],
  [
    { priceUsd: 29, priceCny: 199 },
    'US$29 HK$226.78 ¥199 S$39.15 ₱1,653 RM134.85 ฿1,044 €26.68 R$162.4 zł114.55 Rp458,200 NT$928',
  ],
  [{ priceCny: 72 }, '¥72 HK$78.48 ¥72 S$13.5 ₱570 RM46.5 ฿360 €9.2 R$56 zł39.5 Rp158,000 NT$320'],
  [
    { priceUsd: 9.9 },
    'US$9.9 HK$77.42 US$9.9 S$13.37 ₱564 RM46.04 ฿356 €9.11 R$55.44 zł39.11 Rp156,420 NT$317',
  ],
])('%j in every currency', (item, prices) => {
  const shown = QUOTED_CURRENCIES.map((currency) => formatPrice(item, currency).display);
  expect(shown.join(' ')).toBe(prices);
});

test('codes are read in any case, and others than the twelve are quoted in dollars', () => {
  const item = { priceUsd: 9.9, priceCny: 69 };
  expect(quotedPrice(item, 'hkd')).toEqual(quotedPrice(item, 'HKD'));
  expect(quotedPrice(item, 'JPY')).toEqual({ currency: 'USD', amount: 9.9 });
  // Unlike quotedPrice, this check minds the case.
  expect(['HKD', 'hkd', 'toString'].map(isQuotedCurrency)).toEqual([true, false, false]);
});

test.each([
  [4199.567, 2, '4,199.57'],
  [4199.5, 2, '4,199.5'],
  [4199.5, 0, '4,200'],
  [12, 2, '12'],
  [1.005, 2, '1.01'],
  [-2.5, 0, '-2'],
  [-0.001, 2, '0'],
  [1e-7, 2, '0'],
  [Number.NaN, 2, 'NaN'],
])('%p with %p decimals is %s', (value, decimals, text) => {
  expect(groupAmount(value, decimals)).toBe(text);
});

test('credits are grouped', () => {
  expect([200000, 1000, 0].map(groupCount)).toEqual(['200,000', '1,000', '0']);
});
