import type { LocaleCode } from '@/kernel/i18n/locale';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import type { AppChannel, AppearanceMode, ThemeColorId } from '@/kernel/signals/pref-types';
import { setKvSoon } from '@/kernel/storage/kv-soon';
import { deleteKv, getKv, setKv } from '@/kernel/storage/kv-store';
import { isThemeColorId, parseThemeColor } from '@/kernel/ui/theme/theme-accents';
import {
  APPEARANCE_KEY,
  BOOT_PREFS_BUNDLE_KEY,
  CHANNEL_KEY,
  CURRENCY_KEY,
  FAB_KEY,
  HAPTIC_KEY,
  LOCALE_KEY,
  REGION_KEY,
  THEME_COLOR_KEY,
} from './pref-keys';
import {
  appearanceFrom,
  channelFrom,
  currencyFrom,
  isLocaleChoice,
  localeChoiceFrom,
  switchFrom,
} from './pref-values';
import { resolveRegion } from './regions';

// Loaders never fail. Each save resolves to whether nothing was lost: what is no valid choice is not written.

export async function loadLocaleChoice(): Promise<LocaleChoice | null> {
  return localeChoiceFrom(await getKv(LOCALE_KEY));
}

/** The chosen language; null while the app follows the device. */
export async function loadLocale(): Promise<LocaleCode | null> {
  const choice = await loadLocaleChoice();
  return choice === 'system' ? null : choice;
}

export async function saveLocaleChoice(choice: string): Promise<boolean> {
  return isLocaleChoice(choice) ? save(LOCALE_KEY, choice) : true;
}

export async function loadHapticEnabled(): Promise<boolean> {
  return switchFrom(await getKv(HAPTIC_KEY));
}

export function saveHapticEnabled(enabled: boolean): Promise<boolean> {
  return save(HAPTIC_KEY, String(enabled));
}

export async function loadFabVisible(): Promise<boolean> {
  return switchFrom(await getKv(FAB_KEY));
}

export function saveFabVisible(visible: boolean): Promise<boolean> {
  return save(FAB_KEY, String(visible));
}

export async function loadRegion(): Promise<string> {
  return resolveRegion(await getKv(REGION_KEY));
}

export function saveRegion(region: string): Promise<boolean> {
  return save(REGION_KEY, resolveRegion(region));
}

export async function loadCurrency(): Promise<string> {
  return currencyFrom(await getKv(CURRENCY_KEY));
}

export function saveCurrency(currency: string): Promise<boolean> {
  return save(CURRENCY_KEY, currency);
}

export async function loadAppearanceMode(): Promise<AppearanceMode> {
  return appearanceFrom(await getKv(APPEARANCE_KEY));
}

export function saveAppearanceMode(mode: AppearanceMode): Promise<boolean> {
  return save(APPEARANCE_KEY, mode);
}

export async function loadThemeColor(): Promise<ThemeColorId> {
  return parseThemeColor(await getKv(THEME_COLOR_KEY));
}

export async function saveThemeColor(color: ThemeColorId): Promise<boolean> {
  return isThemeColorId(color) ? save(THEME_COLOR_KEY, color) : true;
}

/** Null while the build decides. */
export async function loadAppChannel(): Promise<AppChannel | null> {
  return channelFrom(await getKv(CHANNEL_KEY));
}

export function saveAppChannel(channel: AppChannel): Promise<boolean> {
  return save(CHANNEL_KEY, channel);
}

let drops = 0;

/** Moves with every change, so that whoever gathers the preferences sees that one came between. */
export function bootBundleDrops(): number {
  return drops;
}

/** After every change of a preference: the next start gathers them afresh. */
export function dropBootBundle(): void {
  drops += 1;
  void deleteKv(BOOT_PREFS_BUNDLE_KEY).then((gone) => {
    // An empty one counts as none.
    if (!gone) void setKv(BOOT_PREFS_BUNDLE_KEY, '{}');
  });
}

function save(key: string, value: string): Promise<boolean> {
  const kept = setKvSoon(key, value);
  dropBootBundle();
  return kept;
}
