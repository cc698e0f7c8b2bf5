import {
  useAppearanceMode,
  useSetAppearanceMode,
  useSetThemeColor,
  useThemeColor,
} from '@/kernel/hooks';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ThemeColorId } from '@/kernel/signals/pref-types';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { THEME_ACCENTS, THEME_COLOR_IDS } from '@/kernel/ui/theme/theme-accents';
import { ChoicePills } from './choice-pills';

/** Light or dark, and the accent. */
export function SettingsThemeSection() {
  const copy = useTexts();
  const { settings } = copy;
  const modes = [
    { id: 'dark', label: settings.modeDark },
    { id: 'light', label: settings.modeLight },
    { id: 'auto', label: settings.modeAuto },
  ] as const;
  const accents = THEME_COLOR_IDS.map((id) => ({
    id,
    label: labelForThemeColor(id, copy),
    swatch: THEME_ACCENTS[id].accent,
  }));
  return (
    <>
      <AppSection title={settings.appearanceMode}>
        <ChoicePills
          label={settings.appearanceMode}
          options={modes}
          value={useAppearanceMode()}
          onChange={useSetAppearanceMode()}
        />
      </AppSection>
      <AppSection title={settings.themeAccent}>
        <ChoicePills
          label={settings.themeAccent}
          options={accents}
          value={useThemeColor()}
          onChange={useSetThemeColor()}
        />
      </AppSection>
    </>
  );
}

export function labelForThemeColor(id: ThemeColorId, { settings }: CopyTree): string {
  const labels: Record<ThemeColorId, string> = {
    violet: settings.accentViolet,
    cyan: settings.accentCyan,
    rose: settings.accentRose,
    amber: settings.accentAmber,
    emerald: settings.accentEmerald,
    sky: settings.accentSky,
  };
  return labels[id];
}
