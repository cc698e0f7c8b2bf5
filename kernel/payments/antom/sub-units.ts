/** For hosts that ask the cashier themselves. @public */

/** These have no smaller coin in use. */
const WHOLE_CURRENCIES = ['JPY', 'KRW', 'PHP', 'THB', 'IDR', 'TWD'];

/** An amount as banks count it: 9.99 USD is "999". */
export function toAntomSubUnits(amount: number, currency: string): string {
  const factor = WHOLE_CURRENCIES.includes(currency.toUpperCase()) ? 1 : 100;
  return String(Math.round(amount * factor));
}
