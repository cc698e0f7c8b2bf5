/** For consoles that name the settings in words. @public */

import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import type { LocaleText } from '@/kernel/i18n/translate';
import type { EconomicConfigItem } from './config-defaults';
import { CONFIG_ROWS } from './config-rows';

type Dict = Readonly<Record<string, LocaleText>>;

/** For the console where the settings are made: their makers read English or Chinese. */
export const ECONOMIC_CONFIG_NAMES_DICT: Dict = dictOfRows((row) => row[6]);
export const ECONOMIC_CONFIG_DESCS_DICT: Dict = dictOfRows((row) => row[7]);

/**
 * Null for a key outside the built-in rows, so that the caller can use other words.
 */
export function resolveEconomicConfigDisplayName(key: string, locale?: string): string | null {
  return textIn(ECONOMIC_CONFIG_NAMES_DICT, key, locale);
}

export function resolveEconomicConfigDescription(key: string, locale?: string): string | null {
  return textIn(ECONOMIC_CONFIG_DESCS_DICT, key, locale);
}

/** A setting that only the server knows brings its own words. */
export function getLocalizedConfigItem(item: EconomicConfigItem, locale = 'en') {
  // The item's own words come in two languages only, so zh-Hant gets the same ones as zh.
  const isChinese = normalizeSupportedLocale(locale).startsWith('zh');
  const [name, description] = isChinese
    ? [item.displayNameZh, item.descriptionZh]
    : [item.displayNameEn, item.descriptionEn];
  return {
    displayName: resolveEconomicConfigDisplayName(item.key, locale) ?? name,
    description: resolveEconomicConfigDescription(item.key, locale) ?? description,
  };
}

function textIn(dict: Dict, key: string, locale = 'en'): string | null {
  // Without the check a key such as 'constructor' would find what every object inherits.
  const texts = Object.hasOwn(dict, key) ? dict[key] : undefined;
  const lowered = locale.toLowerCase();
  // Compared in lower case: zh-TW reads the traditional text, while zh-MO isn't in the list and
  // reads the simplified.
  const chinese = ['zh-hant', 'zh-tw', 'zh-hk'].includes(lowered) ? 'zh-Hant' : 'zh';
  const code = lowered.startsWith('zh') ? chinese : locale;
  // Other locales are looked up as they stand. Neither de nor en-US is a key here, so both get the
  // English text, and null is left for an unknown setting.
  return texts?.[code as keyof LocaleText] ?? texts?.en ?? null;
}

function dictOfRows(pick: (row: (typeof CONFIG_ROWS)[number]) => readonly string[]): Dict {
  return Object.fromEntries(
    CONFIG_ROWS.map((row) => {
      // The order in the row decides the language: English, simplified, then traditional Chinese.
      // Swapped texts would go unnoticed by the types.
      const [en, zh, hant] = pick(row);
      return [row[0], { en, zh, 'zh-Hant': hant }];
    }),
  );
}
