/*
 * Lists the economic settings for a console and writes changes to a single one. Rows arrive with
 * snake_case names, and `readConfigRow` turns them into camelCase records. Each request comes in
 * two forms: the `ask…` function keeps the `Result` with its reason for failing, and the wrapper
 * beside it reduces that to a simpler shape.
 */
import { askForSure } from '@/kernel/net/ask-for-sure';
import { numberOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { readChange } from './ask-to-change';
import { askRows, type RowList, rowText, toRowList } from './credit-rows';
import { CREDITS_PATH } from './credits-path';

/** A setting as the console lists it. */
export interface EconomicConfigRow {
  configKey: string;
  configCategory: string;
  configName: string;
  configValue: unknown;
  defaultValue: unknown;
  valueType: string;
  unit: string;
  periodUnit: string | null;
  periodValue: number | null;
  description: string;
}

export function askEconomicConfigRows(): Promise<Result<EconomicConfigRow[]>> {
  return askRows('config', 'configs', readConfigRow);
}

/** For hosts that need no reason. @public */
export function fetchAllEconomicConfigItems(): Promise<RowList<EconomicConfigRow>> {
  return askEconomicConfigRows().then(toRowList);
}

export function askEconomicConfigUpdate(
  key: string,
  value: unknown,
  periodUnit?: string,
  periodValue?: number,
): Promise<Result<true>> {
  // The key becomes one segment of the path, so it has to be encoded: `a/b` goes out as `a%2Fb`
  // and can't address another route.
  const path = `${CREDITS_PATH}/config/${encodeURIComponent(key)}`;
  const body = { config_value: value, period_unit: periodUnit, period_value: periodValue };
  return askForSure(
    { method: 'put', path, body },
    readChange(() => true),
  );
}

/** For hosts that need no reason. @public */
export async function updateEconomicConfig(
  ...change: Parameters<typeof askEconomicConfigUpdate>
): Promise<{ success: boolean }> {
  return { success: (await askEconomicConfigUpdate(...change)).ok };
}

function readConfigRow(row: unknown): EconomicConfigRow | null {
  // A null here means that the row is no record at all; missing fields do not refuse a row.
  if (!isRecord(row)) return null;
  const text = (name: string) => rowText(row, name);
  // `||` and not `??`, since `text` returns a string even for a missing field, and an empty type
  // has to become `number` too. The two period fields stay null when absent.
  return {
    configKey: text('config_key'),
    configCategory: text('config_category'),
    configName: text('config_name'),
    configValue: row.config_value,
    defaultValue: row.default_value,
    valueType: text('value_type') || 'number',
    unit: text('unit'),
    periodUnit: textOf(row, 'period_unit'),
    periodValue: numberOf(row, 'period_value'),
    description: text('description'),
  };
}
