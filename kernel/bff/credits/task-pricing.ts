/*
 * Reads three public sides of the credits: what tasks cost, what the unit is called, and the raw
 * economic settings. Each fetch unwraps the envelope, hands the content to a reader and turns any
 * failure into null through `valueOr`, so callers can't tell a refusal from a lost connection.
 * Prices and names are checked and filled with defaults here, while the settings pass through
 * unread.
 */
import { hasPaymentKeys } from '@/kernel/bff/payment-keys';
import { ask } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { listOf, numberOf, oneOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { CREDITS_PATH } from './credits-path';

/** What one use of a task costs. */
export interface TaskPricingItem {
  /** "image_generation" … */
  taskType: string;
  costPerUse: number;
  displayNameZh: string;
  displayNameEn: string;
  category: string | null;
  iconName: string | null;
  displayOrder: number;
  minTier: 'free' | 'plus' | 'pro';
  dailyFreeQuota: number;
}

/** What the platform calls its credits. */
export interface PlatformNaming {
  platformId: string;
  creditUnitCode: string;
  creditUnitZh: string;
  creditUnitEn: string;
  creditUnitSymbol: string;
}

/** The unit's name is shown beside every amount, so it has to be short. */
const LONGEST_UNIT = 24;
/** What the credits were called before; some platforms still send it. */
const OLD_UNIT = /zelk/i;

/** In their order. An empty list is an answer too. */
export function fetchTaskPricing(): Promise<TaskPricingItem[] | null> {
  return ask(`${CREDITS_PATH}/task-pricing`, (body) => {
    const items = listOf(unwrapBody(body), 'items', readPricingItem);
    // Rows without a `displayOrder` count as 0, so they come before those with a positive one and
    // keep their mutual order, as the sort is stable. A missing list stays null, unlike an empty
    // one.
    return items?.sort((one, other) => one.displayOrder - other.displayOrder) ?? null;
  }).then(valueOr(null));
}

export function fetchPlatformNaming(platformId = 'default'): Promise<PlatformNaming | null> {
  const query = { platform_id: platformId };
  return ask({ path: `${CREDITS_PATH}/platform-naming`, query }, (body) =>
    readNaming(unwrapBody(body)),
  ).then(valueOr(null));
}

/** The records as they came: the store of the settings reads them. */
export function fetchEconomicConfigs(): Promise<unknown[] | null> {
  return ask(`${CREDITS_PATH}/config`, (body) => {
    // Here an empty list gives null, unlike in `fetchTaskPricing`: a caller that gets an array can
    // rely on at least one record.
    const items = unwrapBody(body)?.items;
    return Array.isArray(items) && items.length > 0 ? items : null;
  }).then(valueOr(null));
}

function readPricingItem(row: unknown): TaskPricingItem | null {
  const taskType = textOf(row, ['taskType', 'task_type']);
  // The task type is the one field a row can't do without. It also stands in for missing display
  // names, so `{ task_type: 'x' }` is shown as `x` at a cost of 1, for the tier `free`, without a
  // daily quota. A price of 0 stays 0, because `??` replaces only null and undefined.
  if (taskType === null || hasPaymentKeys(row)) return null;
  return {
    taskType,
    costPerUse: numberOf(row, ['costPerUse', 'cost_per_use'], { min: 0 }) ?? 1,
    displayNameZh: textOf(row, ['displayNameZh', 'display_name_zh']) ?? taskType,
    displayNameEn: textOf(row, ['displayNameEn', 'display_name_en']) ?? taskType,
    category: textOf(row, 'category'),
    iconName: textOf(row, ['iconName', 'icon_name']),
    displayOrder: numberOf(row, ['displayOrder', 'display_order']) ?? 0,
    minTier: oneOf(row, ['minTier', 'min_tier'], ['plus', 'pro']) ?? 'free',
    dailyFreeQuota: numberOf(row, ['dailyFreeQuota', 'daily_free_quota'], { min: 0 }) ?? 0,
  };
}

function readNaming(record: unknown): PlatformNaming | null {
  if (!isRecord(record) || hasPaymentKeys(record)) return null;
  // Each field falls back on its own, so one record can mix told names and defaults: an English
  // unit `Zelk Points` becomes `Compute` while a valid symbol beside it is kept. `OLD_UNIT` must
  // stay without the `g` flag, or `test` would remember its position between calls.
  const text = (keys: string[], otherwise: string) => {
    const told = textOf(record, keys, { max: LONGEST_UNIT });
    return told === null || OLD_UNIT.test(told) ? otherwise : told;
  };
  return {
    platformId: text(['platformId', 'platform_id'], 'default'),
    creditUnitCode: text(['creditUnitCode', 'credit_unit_code'], 'credits'),
    creditUnitZh: text(['creditUnitZh', 'credit_unit_zh'], '算力'),
    creditUnitEn: text(['creditUnitEn', 'credit_unit_en'], 'Compute'),
    creditUnitSymbol: text(['creditUnitSymbol', 'credit_unit_symbol'], '⚡'),
  };
}
