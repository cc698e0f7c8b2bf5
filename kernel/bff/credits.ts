import { createBffHttp } from '@/kernel/net/bff';
import { isRecord, parseMobileEnvelope } from '@/kernel/net/envelope';
import { isSignedInSettled } from '@/kernel/session/session-settle';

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

/** The account's balance, or null while it is not known. Never fails. */
export async function fetchComputeBalance(): Promise<number | null> {
  if (!(await isSignedInSettled())) return null;
  const result = await createBffHttp().get(BALANCE_PATH);
  return result.ok ? parseBalance(parseMobileEnvelope(result.data)) : null;
}

function parseBalance(record: unknown): number | null {
  if (!isRecord(record) || Array.isArray(record.items) || !isInCompute(record.currency))
    return null;
  const amounts = [record.balance, record.credits]
    .map(toAmount)
    .filter((amount) => amount !== null);
  return amounts.length > 0 ? Math.max(...amounts) : null;
}

/** The platform keeps other purses too; an amount without a unit is compute. */
function isInCompute(unit: unknown): boolean {
  if (typeof unit !== 'string' || unit.trim() === '') return true;
  return COMPUTE_UNITS.includes(unit);
}

function toAmount(value: unknown): number | null {
  const isText = typeof value === 'string' && value.trim() !== '';
  const amount = isText ? Number(value) : value;
  return typeof amount === 'number' && Number.isFinite(amount) && amount >= 0 ? amount : null;
}
