import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { LANGUAGES_ARE_FETCHED, loadFirstTexts } from '@/kernel/i18n/language-files';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { firstBootPrefs } from '@/kernel/prefs/boot-prefs';
import { restoreSession } from '@/kernel/session/session-settle';
import { createOnce } from '@/kernel/signals/single-flight';

/**
 * What the first screen waits for where texts are fetched, or it would be English for a moment. A browser's storage has
 * answered by then, so that the screen is not drawn for a guest first.
 */
export const firstReads = createOnce(() => {
  const language = learnLanguage();
  return LANGUAGES_ARE_FETCHED
    ? Promise.all([language.then(loadFirstTexts), restoreSession()])
    : null;
});

/** Before the screens tell it: what they show at once is kept by language, and so are the texts of a link's screen. */
async function learnLanguage(): Promise<LocaleCode> {
  const { prefs } = await firstBootPrefs();
  const locale = resolveLocaleChoice(prefs.locale);
  setActiveLocale(locale);
  return locale;
}
