import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { LANGUAGES_ARE_FETCHED, loadFirstTexts } from '@/kernel/i18n/language-files';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { firstBootPrefs } from '@/kernel/prefs/boot-prefs';
import { restoreSession } from '@/kernel/session/session-settle';
import { createOnce } from '@/kernel/signals/single-flight';

/**
 * What a browser reads before its first screen: the texts of the user's language, or the screen would be in English for
 * a moment, and the session, or it would be drawn for a guest first. A phone has its texts, and waits for nothing.
 */
export const firstReads = createOnce(() => {
  const language = learnLanguage();
  return LANGUAGES_ARE_FETCHED
    ? Promise.all([language.then(loadFirstTexts), restoreSession()])
    : null;
});

/** Sets the language before any screen is drawn: kept lists and the texts of a link's screen are looked up by it. */
async function learnLanguage(): Promise<LocaleCode> {
  const { prefs } = await firstBootPrefs();
  const locale = resolveLocaleChoice(prefs.locale);
  setActiveLocale(locale);
  return locale;
}
