const MOST_DIGITS = 9;

/**
 * The number under which the purchase can be quoted: the first digits of the cashier's own id. Ids that begin with a
 * date share them, and then the time in seconds stands in.
 */
export function orderNumberOf(paymentId: string, isTaken: (number: number) => boolean): number {
  const digits = Number(paymentId.replace(/\D/g, '').slice(0, MOST_DIGITS));
  return digits > 0 && !isTaken(digits) ? digits : Math.floor(Date.now() / 1000);
}
