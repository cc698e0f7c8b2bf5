/** Each preference is read and saved by name, whether a screen has it or not. @public */

import type { LocaleCode } from '@/kernel/i18n/locale';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import type {
  AppChannel,
  AppearanceMode,
  TabBarStyle,
  TabId,
  TabOrbGlyph,
  ThemeColorId,
} from '@/kernel/signals/pref-types';
import { setKvSoon } from '@/kernel/storage/kv-soon';
import { deleteKv, getKv, setKv } from '@/kernel/storage/kv-store';
import { PREFS, type PrefSlot, type PrefValues } from './pref-table';

/** A copy of all preferences in one value, for a fast start. */
export const BOOT_PREFS_BUNDLE_KEY = 'orvanta.boot_prefs_bundle';

/** Null while nothing valid has been chosen. Never fails. */
async function loadChoice<Slot extends PrefSlot>(slot: Slot): Promise<PrefValues[Slot] | null> {
  return PREFS[slot].read(await getKv(PREFS[slot].key));
}

async function loadPref<Slot extends PrefSlot>(slot: Slot): Promise<PrefValues[Slot]> {
  return (await loadChoice(slot)) ?? PREFS[slot].initial;
}

/** Resolves to whether the device kept the choice. An invalid value is not written, which counts as kept. */
export async function savePref(slot: PrefSlot, value: unknown): Promise<boolean> {
  const { key, read } = PREFS[slot];
  const choice = read(value);
  if (choice === null) return true;
  const kept = setKvSoon(key, Array.isArray(choice) ? JSON.stringify(choice) : String(choice));
  dropBootBundle();
  return kept;
}

export const loadLocaleChoice = () => loadChoice('locale');
export const saveLocaleChoice = (choice: string) => savePref('locale', choice);
export const loadHapticEnabled = () => loadPref('haptic');
export const saveHapticEnabled = (enabled: boolean) => savePref('haptic', enabled);
export const loadFabVisible = () => loadPref('fab');
export const saveFabVisible = (visible: boolean) => savePref('fab', visible);
export const loadRegion = () => loadPref('region');
export const saveRegion = (region: string) => savePref('region', region);
export const loadCurrency = () => loadPref('currency');
export const saveCurrency = (currency: string) => savePref('currency', currency);
export const loadAppearanceMode = () => loadPref('appearance');
export const saveAppearanceMode = (mode: AppearanceMode) => savePref('appearance', mode);
export const loadThemeColor = () => loadPref('themeColor');
export const saveThemeColor = (color: ThemeColorId) => savePref('themeColor', color);
export const loadAppChannel = () => loadChoice('channel');
export const saveAppChannel = (channel: AppChannel) => savePref('channel', channel);
export const loadTabBarStyle = () => loadChoice('tabBarStyle');
export const saveTabBarStyle = (style: TabBarStyle) => savePref('tabBarStyle', style);
export const loadTabOrbGlyph = () => loadChoice('tabOrbGlyph');
export const saveTabOrbGlyph = (glyph: TabOrbGlyph) => savePref('tabOrbGlyph', glyph);
export const loadTabOrder = () => loadChoice('tabOrder');
export const saveTabOrder = (order: readonly TabId[]) => savePref('tabOrder', order);
export const resetTabOrder = () => savePref('tabOrder', PREFS.tabOrder.initial);

/** The chosen language; null while the app follows the device. */
export async function loadLocale(): Promise<LocaleCode | null> {
  const choice: LocaleChoice | null = await loadLocaleChoice();
  return choice === 'system' ? null : choice;
}

let drops = 0;

/** Counts the changes of preferences. Whoever is reading them all can tell by it that one has changed meanwhile. */
export function bootBundleDrops(): number {
  return drops;
}

/** Deletes the bundle after a change, so that the next start reads each preference itself. */
function dropBootBundle(): void {
  drops += 1;
  void deleteKv(BOOT_PREFS_BUNDLE_KEY).then((gone) => {
    // An empty bundle counts as none, where the device can't delete it.
    if (!gone) void setKv(BOOT_PREFS_BUNDLE_KEY, '{}');
  });
}
