import { numberOf, textOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { fetchRows, type RowList, wordsOf } from './credit-rows';
import { CREDITS_PATH, spend } from './spend-credits';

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

export function fetchAllEconomicConfigItems(): Promise<RowList<EconomicConfigRow>> {
  return fetchRows('config', 'configs', readConfigRow);
}

export async function updateEconomicConfig(
  key: string,
  value: unknown,
  periodUnit?: string,
  periodValue?: number,
): Promise<{ success: boolean }> {
  const told = await spend({
    method: 'put',
    path: `${CREDITS_PATH}/config/${encodeURIComponent(key)}`,
    body: { config_value: value, period_unit: periodUnit, period_value: periodValue },
  });
  return { success: told !== null };
}

function readConfigRow(row: unknown): EconomicConfigRow | null {
  if (!isRecord(row)) return null;
  const text = (name: string) => wordsOf(row, name);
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
