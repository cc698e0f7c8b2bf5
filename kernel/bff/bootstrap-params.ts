/*
 * Filters the loose parameters of a bootstrap answer down to plain values under harmless keys. A
 * bad entry is dropped by itself and never spoils the others, and anything but a record gives an
 * empty set.
 */
import { isDisplayableCopy } from '@/kernel/i18n/display-copy';
import { textOf } from '@/kernel/net/fields';
import { asNumber, isRecord } from '@/kernel/net/values';

type BootstrapParam = string | number | boolean | null;
export type BootstrapParams = Record<string, BootstrapParam>;

const PARAM_KEY = /^[A-Za-z0-9_.-]{1,64}$/;
/** Prices and balances have calls of their own and never come as loose parameters. */
const PAYMENT_PREFIX = /^(?:iap_|wallet_|payment_|antom_|recharge_)/i;
const PAYMENT_KEY =
  /^(?:checkout(?:_url)?|billing|sku|credits?(?:_balance)?|unlock_price|entry_fee|tip|donate|sponsor|memberships?|subscriptions?|ledger_entry|playearn|amount|currency|price|wallet_balance|balance|recharge|iap|antom)$/i;
const POWER_KEY = 'power_credits';
const MOST_POWER = 1_000_000_000;

export function parseBootstrapParams(received: unknown): BootstrapParams {
  if (!isRecord(received)) return {};
  const kept: [string, BootstrapParam][] = [];
  for (const [key, value] of Object.entries(received)) {
    // `Wallet_Balance` falls by its prefix and `sku` by its full name. `power_credits` passes,
    // because PAYMENT_KEY must match the whole key.
    if (!PARAM_KEY.test(key) || PAYMENT_PREFIX.test(key) || PAYMENT_KEY.test(key)) continue;
    const param = key === POWER_KEY ? readPower(value) : readParam(value);
    // Undefined means dropped; null is a value and is kept.
    if (param !== undefined) kept.push([key, param]);
  }
  return Object.fromEntries(kept);
}

/** The first of the keys that holds a text, trimmed. */
export function readBootstrapParam(
  { params }: { params: BootstrapParams },
  keys: readonly string[],
): string | null {
  return textOf(params, keys);
}

/**
 * Lists and records give undefined. A text is kept as received, with its outer spaces.
 */
function readParam(value: unknown): BootstrapParam | undefined {
  if (value === null || typeof value === 'boolean' || typeof value === 'number') return value;
  return typeof value === 'string' && isDisplayableCopy(value) ? value : undefined;
}

function readPower(value: unknown): number | undefined {
  // A text such as ' 12.7 ' becomes 12. What is no number becomes NaN, which fails both
  // comparisons below and is dropped; -0.5 rounds down to -1 and is dropped too.
  const power = Math.floor(asNumber(value, { fromText: true }) ?? Number.NaN);
  return power >= 0 && power <= MOST_POWER ? power : undefined;
}
