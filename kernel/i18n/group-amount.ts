const formats = new Map<number, Intl.NumberFormat>();

/** Credits as "12,000", written alike in every language. */
export function groupCount(value: number): string {
  return groupAmount(value, 0);
}

/** Money as "1,234.5": at most the given decimals, halves up, no trailing zeros. */
export function groupAmount(value: number, decimals: number): string {
  if (!Number.isFinite(value)) return String(value);
  const rounded = shift(Math.round(shift(value, decimals)), -decimals);
  // Adding 0 turns "-0" into "0".
  return numberFormat(decimals).format(rounded + 0);
}

/** Moves the point in the decimal text: 1.005 × 100 would be 100.49999999999999. */
function shift(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

function numberFormat(decimals: number): Intl.NumberFormat {
  const known = formats.get(decimals);
  if (known) return known;
  const made = new Intl.NumberFormat('en-US', {
    minimumFractionDigits: 0,
    maximumFractionDigits: decimals,
  });
  formats.set(decimals, made);
  return made;
}
