import { isQuotedCurrency } from '@/kernel/i18n/currency-quote';
import { isSupportedLocale } from '@/kernel/i18n/locale';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import type { AppChannel, AppearanceMode } from '@/kernel/signals/pref-types';
import { DEFAULT_APPEARANCE_MODE } from '@/kernel/ui/theme/theme-accents';

export const DEFAULT_CURRENCY = 'USD';

export function isLocaleChoice(value: unknown): value is LocaleChoice {
  return value === 'system' || isSupportedLocale(value);
}

export function isAppearanceMode(value: unknown): value is AppearanceMode {
  return value === 'dark' || value === 'light' || value === 'auto';
}

// Each of these takes whatever a device holds and gives a valid value, so that a damaged one never reaches a screen.

export function localeChoiceFrom(stored: unknown): LocaleChoice | null {
  return isLocaleChoice(stored) ? stored : null;
}

/** Only a definite "false" switches something off. */
export function switchFrom(stored: unknown): boolean {
  return stored !== 'false' && stored !== false;
}

export function currencyFrom(stored: unknown): string {
  return typeof stored === 'string' && isQuotedCurrency(stored) ? stored : DEFAULT_CURRENCY;
}

export function appearanceFrom(stored: unknown): AppearanceMode {
  return isAppearanceMode(stored) ? stored : DEFAULT_APPEARANCE_MODE;
}

export function channelFrom(stored: unknown): AppChannel | null {
  return stored === 'dev' || stored === 'prod' ? stored : null;
}
