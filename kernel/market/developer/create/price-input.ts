export const ANNUAL_PRICES = [0, 100, 200, 500, 1000] as const;
const HIGHEST_PRICE = 10_000;

/** The price that somebody types: whatever is no digit counts for nothing. */
export function readPrice(text: string): number {
  return Math.min(Number(text.replace(/[^0-9]/g, '')), HIGHEST_PRICE);
}

/** Of one sale. */
export function makersShare(price: number, ratio: number): number {
  return Math.floor(price * ratio);
}
