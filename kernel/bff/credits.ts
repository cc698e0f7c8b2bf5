/*
 * Asks for the account's credit balance and reduces the answer to one number. `askComputeBalance`
 * keeps the reason for a failure, while `fetchComputeBalance` wraps it and turns a failure into
 * null. A list or an amount in another currency is not taken for a balance.
 */
import { askAsUser } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { numberOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';

const BALANCE_PATH = '/api/v1/lumekit/credits/balance';

const COMPUTE_UNITS = [
  '算力',
  'compute',
  'power_credits',
  'credits',
  'compute_credits',
  'ZELK',
  'zelk',
];

/** The account's balance, or null while it is not known. */
export function fetchComputeBalance(): Promise<number | null> {
  return askComputeBalance().then(valueOr(null));
}

export function askComputeBalance(): Promise<Result<number>> {
  return askAsUser(BALANCE_PATH, readBalance);
}

function readBalance(body: unknown): number | null {
  const record = unwrapBody(body);
  if (!record || Array.isArray(record.items) || !isInCompute(record.currency)) return null;
  const amounts = ['balance', 'credits']
    .map((key) => numberOf(record, key, { min: 0, fromText: true }))
    .filter((amount) => amount !== null);
  // Both fields may be present and differ: 3 and '12.5' give 12.5. The length is checked first
  // because `Math.max()` of nothing is -Infinity.
  return amounts.length > 0 ? Math.max(...amounts) : null;
}

/** The platform keeps other purses too; an amount without a unit is compute. */
function isInCompute(currency: unknown): boolean {
  const unit = asText(currency);
  return unit === null || COMPUTE_UNITS.includes(unit);
}
