/*
 * Turns the rows of the built-in table into records that are looked up by their key. The value of
 * a row is also its default, so a later record that brings a value but no default leaves the
 * built-in one to fall back to.
 */
import { CONFIG_ROWS } from './config-rows';

/** One setting of the platform's prices and shares. */
export interface EconomicConfigItem {
  key: string;
  category: string;
  value: number | string;
  /** Used outside of the time in which the value holds. */
  defaultValue: number | string;
  valueType: string;
  periodUnit: string;
  periodValue?: number;
  displayNameZh: string;
  displayNameEn: string;
  descriptionZh: string;
  descriptionEn: string;
  effectiveFrom?: string;
  effectiveTo?: string;
}

/**
 * A row holds its English text at index 0 and its Chinese at 1. Without a period the item has no
 * periodValue key at all. Of two rows with one key the later stays.
 */
export const DEFAULT_ECONOMIC_CONFIGS: Readonly<Record<string, EconomicConfigItem>> =
  Object.fromEntries(
    CONFIG_ROWS.map(
      ([key, category, value, valueType, periodUnit, periodValue, names, descriptions]) => [
        key,
        {
          key,
          category,
          value,
          defaultValue: value,
          valueType,
          periodUnit,
          ...(periodValue !== undefined && { periodValue }),
          displayNameZh: names[1],
          displayNameEn: names[0],
          descriptionZh: descriptions[1],
          descriptionEn: descriptions[0],
        },
      ],
    ),
  );
