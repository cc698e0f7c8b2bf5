/*
 * Offers language, currency and region as choices that take effect when pressed, with no save
 * step. Each value comes from a hook and goes back through its setter, so nothing is held here
 * between the two. The currency part depends on a module switch; the other two are there
 * regardless.
 */
import { useCurrency, useSetCurrency } from '@/kernel/hooks';
import { CURRENCY_SYMBOLS, QUOTED_CURRENCIES } from '@/kernel/i18n/currency-quote';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { GLOBAL_LOCALES } from '@/kernel/i18n/locale';
import { useLocaleChoice, useSetLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import type { LocaleChoice } from '@/kernel/signals/kernel-contexts';
import { ChoicePills } from '@/kernel/ui/controls/choice-pills';
import { SettingsRegionPicker } from './region-picker';
import { SettingsSection } from './rows/settings-section';

/**
 * Built once when the module loads, because neither the symbol nor the id is translated. An id
 * `USD` with the symbol `$` would read `$ USD`.
 */
const CURRENCY_OPTIONS = QUOTED_CURRENCIES.map((id) => ({
  id,
  label: `${CURRENCY_SYMBOLS[id]} ${id}`,
}));

/** Language, the currency in which prices are shown, and region. */
export function SettingsLocaleSection() {
  const { language, languageSystem, currency } = useTexts(SETTINGS_TEXTS);
  const offersCurrency = useModuleOn('settings.currency');
  // Only the system entry is worded in the current language. The others carry their native names,
  // so people can recognise their own.
  const languages: { id: LocaleChoice; label: string }[] = [
    { id: 'system', label: `🌐 ${languageSystem}` },
    ...GLOBAL_LOCALES.map(({ code, flag, nativeName }) => ({
      id: code,
      label: `${flag} ${nativeName}`,
    })),
  ];
  // Read even where the currency is not offered: hooks must run in the same order on each render,
  // so they can't move inside the condition below.
  const chosenCurrency = useCurrency();
  const setCurrency = useSetCurrency();
  const english = SETTINGS_TEXTS.english.language;
  return (
    <>
      {/* Who has landed in a language that they can't read finds the way back by the English word. */}
      <SettingsSection title={language === english ? language : `${language} (${english})`}>
        <ChoicePills
          label={language}
          options={languages}
          value={useLocaleChoice()}
          onChange={useSetLocale()}
        />
      </SettingsSection>
      {offersCurrency && (
        <SettingsSection title={currency}>
          <ChoicePills<string>
            label={currency}
            options={CURRENCY_OPTIONS}
            value={chosenCurrency}
            onChange={setCurrency}
          />
        </SettingsSection>
      )}
      <SettingsRegionPicker />
    </>
  );
}
