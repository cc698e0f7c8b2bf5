/** Credits as "12,000", written alike in every language. */
export function groupCount(value: number): string {
  return groupAmount(value, 0);
}

/** Money as "1,234.5": at most the given decimals, halves up, no trailing zeros. */
export function groupAmount(value: number, decimals: number): string {
  if (!Number.isFinite(value)) return String(value);
  const rounded = shift(Math.round(shift(value, decimals)), -decimals);
  // By hand: the platform's number format takes a while to set up, and the first screen shows a balance.
  const [whole = '', fraction] = String(rounded).split('.');
  const grouped = whole.replace(/\B(?=(?:\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** Moves the point in the decimal text: 1.005 × 100 would be 100.49999999999999. */
function shift(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
