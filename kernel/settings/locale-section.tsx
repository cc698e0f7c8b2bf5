import { useLocaleChoice, useSetLocale } from '@/kernel/hooks';
import { GLOBAL_LOCALES } from '@/kernel/i18n/locale';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { ChoicePills } from './choice-pills';

export function SettingsLocaleSection() {
  const { settings } = useTexts();
  const choices: { id: LocaleChoice; label: string }[] = [
    { id: 'system', label: `🌐 ${settings.languageSystem}` },
    ...GLOBAL_LOCALES.map(({ code, flag, nativeName }) => ({
      id: code,
      label: `${flag} ${nativeName}`,
    })),
  ];
  return (
    <AppSection title={settings.language}>
      <ChoicePills
        label={settings.language}
        options={choices}
        value={useLocaleChoice()}
        onChange={useSetLocale()}
      />
    </AppSection>
  );
}
