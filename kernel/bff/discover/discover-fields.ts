import { fieldOf, flagOf, recordOf } from '@/kernel/net/fields';
import { asNumber, type JsonRecord } from '@/kernel/net/values';

type ReadText = (max: number) => (value: unknown) => string | null;

const PAYMENT_WORDS = [
  'wallet',
  'payment',
  'checkout',
  'ledger',
  'iap',
  'sku',
  'credits',
  'billing',
  'unlock_price',
  'entry_fee',
];
const HEAT_MAX = 32;
const NO_HEAT = /^0+(?:\.0+)?$/;

/** A row about money has no place among what people have made, nor has one that was made up to fill a list. */
export function isRefusedRow(row: JsonRecord, moreWords: readonly string[] = []): boolean {
  const words = [...PAYMENT_WORDS, ...moreWords];
  const speaksOfMoney = (key: string) => words.some((word) => key.toLowerCase().includes(word));
  return Object.keys(row).some(speaksOfMoney) || flagOf(row, ['isSeedFixture', 'is_seed_fixture']);
}

/** How popular a piece is, as a text; null where nobody has counted. */
export function readHeat(row: JsonRecord, readText: ReadText): string | null {
  return fieldOf(row, ['hot', 'heat'], (value) => {
    const number = asNumber(value);
    if (number !== null) return number > 0 ? wholePartOf(number) : null;
    const text = readText(HEAT_MAX)(value);
    return text === null || NO_HEAT.test(text) ? null : text;
  });
}

/** The line of labels: `meta`, else that of the row's badge. */
export function readMeta(row: JsonRecord, readText: ReadText, badgeMax: number): string | null {
  return (
    fieldOf(row, 'meta', readText(128)) ??
    fieldOf(recordOf(row, 'badge'), 'label', readText(badgeMax))
  );
}

function wholePartOf(number: number): string | null {
  const digits = BigInt(Math.trunc(number)).toString();
  return digits.length > HEAT_MAX ? null : digits;
}
