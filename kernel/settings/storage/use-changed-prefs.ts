/*
 * Reads the present value of every preference slot, lets `changedPrefs` pick the slots that count
 * as changed, and turns those into labels in the user's language. The labels come from two text
 * sets, the settings texts and the shell texts. The `Record` type makes the compiler ask for a
 * name whenever `PrefSlot` gains a member.
 */
import { channelOverride } from '@/kernel/env/app-channel';
import {
  useAppearanceMode,
  useCurrency,
  useFabVisible,
  useHapticEnabled,
  useRegion,
  useTabBarStyle,
  useTabOrbGlyph,
  useTabOrder,
  useThemeColor,
} from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useLocaleChoice } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { PrefSlot } from '@/kernel/prefs/pref-table';
import { useValue } from '@/kernel/signals/use-value';
import { changedPrefs } from './changed-prefs';

/** The names of what the user has changed, as they stand above the controls. */
export function useChangedPrefs(): string[] {
  const { shell } = useTexts();
  const texts = useTexts(SETTINGS_TEXTS);
  const names: Record<PrefSlot, string> = {
    locale: texts.language,
    region: texts.region,
    currency: texts.currency,
    appearance: texts.appearanceMode,
    themeColor: texts.themeAccent,
    tabBarStyle: shell.tabStyleLabel,
    tabOrbGlyph: shell.orbGlyphLabel,
    tabOrder: texts.tabOrder,
    haptic: texts.haptic,
    fab: texts.fabVisible,
    channel: texts.channel,
  };
  // The hooks run while this argument is built, so none of them may become conditional.
  const changed = changedPrefs({
    locale: useLocaleChoice(),
    region: useRegion(),
    currency: useCurrency(),
    appearance: useAppearanceMode(),
    themeColor: useThemeColor(),
    tabBarStyle: useTabBarStyle(),
    tabOrbGlyph: useTabOrbGlyph(),
    tabOrder: useTabOrder(),
    haptic: useHapticEnabled(),
    fab: useFabVisible(),
    channel: useValue(channelOverride),
  });
  // Keeps the order of `changedPrefs`: ['region', 'haptic'] gives [texts.region, texts.haptic].
  return changed.map((slot) => names[slot]);
}
