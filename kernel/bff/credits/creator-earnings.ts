/*
 * Fetches a creator's earnings: totals, the available balance and recent records. The balance
 * decides whether the answer counts at all, while the other fields have defaults.
 * `askCreatorEarnings` keeps the reason for a failure, and `fetchCreatorEarnings` reduces it to
 * null.
 */
import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { listOf, numberOf, textOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { rowText } from './credit-rows';
import { CREDITS_PATH } from './credits-path';

export interface CreatorEarningRecord {
  id: string;
  appId: string;
  appName: string;
  amount: number;
  kind: string;
  createdAt: string;
}

export interface CreatorEarnings {
  /**
   * 0 also when the server sent no readable number, as with the two fields below; just
   * `availableBalance` is sure to have been stated.
   */
  totalEarnedCredits: number;
  annualFeeEarnings: number;
  aiCallEarnings: number;
  availableBalance: number;
  /**
   * Empty both when there are no records and when the list can't be read.
   */
  recentRecords: CreatorEarningRecord[];
}

/** What a creator has earned with their apps. */
export function askCreatorEarnings(): Promise<Result<CreatorEarnings>> {
  return ask(`${CREDITS_PATH}/creator-earnings`, readEarnings);
}

/** For callers that need no reason for a failure. @public */
export function fetchCreatorEarnings(): Promise<CreatorEarnings | null> {
  return askCreatorEarnings().then(valueOr(null));
}

function readEarnings(body: unknown): CreatorEarnings | null {
  const record = unwrapBody(body);
  const availableBalance = numberOf(record, 'available_balance');
  // Nobody should read that they have nothing because the server did not say what they have.
  if (!record || availableBalance === null) return null;
  // Without `fromText` a number sent as text is not read, so a total of `'12'` gives 0.
  const credits = (key: string) => numberOf(record, key) ?? 0;
  return {
    totalEarnedCredits: credits('total_earned_credits'),
    annualFeeEarnings: credits('annual_fee_earnings'),
    aiCallEarnings: credits('ai_call_earnings'),
    availableBalance,
    recentRecords: listOf(record, 'recent_records', readEarning) ?? [],
  };
}

/**
 * Null leaves out a row that is no record. One with gaps stays: `{ amount: 3 }` becomes an entry
 * with empty ids and the kind `annual_fee_share`.
 */
function readEarning(row: unknown): CreatorEarningRecord | null {
  if (!isRecord(row)) return null;
  return {
    id: rowText(row, 'id'),
    appId: rowText(row, 'app_id'),
    appName: rowText(row, 'app_name'),
    amount: numberOf(row, 'amount') ?? 0,
    kind: textOf(row, 'kind') ?? 'annual_fee_share',
    createdAt: rowText(row, 'created_at'),
  };
}
