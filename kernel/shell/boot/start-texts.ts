import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { LANGUAGES_ARE_FETCHED, loadLanguage } from '@/kernel/i18n/language-files';
import { firstBootPrefs } from '@/kernel/prefs/boot-prefs';
import { createOnce } from '@/kernel/signals/single-flight';

/** What the first screen waits for where texts are fetched, or it would be English for a moment. */
export const startTexts = createOnce(() => (LANGUAGES_ARE_FETCHED ? fetchStartTexts() : null));

async function fetchStartTexts(): Promise<void> {
  const { prefs } = await firstBootPrefs();
  await loadLanguage(resolveLocaleChoice(prefs.locale));
}
