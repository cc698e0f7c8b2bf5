/*
 * Draws the choice of light, dark or automatic and the choice of accent, both bound straight to
 * the stored preference through kernel hooks, with no state in between. The accent names come from
 * `labelForThemeColor`, which others can call with their own texts.
 */
import {
  useAppearanceMode,
  useSetAppearanceMode,
  useSetThemeColor,
  useThemeColor,
} from '@/kernel/hooks';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ThemeColorId } from '@/kernel/signals/pref-types';
import { THEME_ACCENTS, THEME_COLOR_IDS } from '@/kernel/ui/theme/theme-accents';
import { LookChoice } from './appearance/look-choice';

/** Light or dark, and the accent. */
export function SettingsThemeSection() {
  const texts = useTexts(SETTINGS_TEXTS);
  // `THEME_COLOR_IDS` sets the order of the swatches, and each shows the very accent that its
  // theme uses.
  const accents = THEME_COLOR_IDS.map((id) => ({
    id,
    label: labelForThemeColor(id, texts),
    swatch: THEME_ACCENTS[id].accent,
  }));
  return (
    <>
      <LookChoice
        title={texts.appearanceMode}
        options={[
          { id: 'dark', label: texts.modeDark, icon: 'spark' },
          { id: 'light', label: texts.modeLight, icon: 'bulb' },
          { id: 'auto', label: texts.modeAuto, icon: 'refresh' },
        ]}
        value={useAppearanceMode()}
        onChange={useSetAppearanceMode()}
      />
      <LookChoice
        title={texts.themeAccent}
        options={accents}
        value={useThemeColor()}
        onChange={useSetThemeColor()}
      />
    </>
  );
}

export function labelForThemeColor(
  id: ThemeColorId,
  texts: TextsOf<typeof SETTINGS_TEXTS>,
): string {
  // Typed by `ThemeColorId`, so a new accent does not compile until it has a label here.
  const labels: Record<ThemeColorId, string> = {
    violet: texts.accentViolet,
    cyan: texts.accentCyan,
    rose: texts.accentRose,
    amber: texts.accentAmber,
    emerald: texts.accentEmerald,
    sky: texts.accentSky,
  };
  return labels[id];
}
