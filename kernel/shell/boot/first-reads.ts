import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { LANGUAGES_ARE_FETCHED, loadFirstTexts } from '@/kernel/i18n/language-files';
import { firstBootPrefs } from '@/kernel/prefs/boot-prefs';
import { restoreSession } from '@/kernel/session/session-settle';
import { createOnce } from '@/kernel/signals/single-flight';

/**
 * What the first screen waits for where texts are fetched, or it would be English for a moment. A browser's storage has
 * answered by then, so that the screen is not drawn for a guest first.
 */
export const firstReads = createOnce(() =>
  LANGUAGES_ARE_FETCHED ? Promise.all([fetchTexts(), restoreSession()]) : null,
);

async function fetchTexts(): Promise<void> {
  const { prefs } = await firstBootPrefs();
  const locale = resolveLocaleChoice(prefs.locale);
  // Before the screens tell it: one that a link opens at once fetches its texts by it.
  setActiveLocale(locale);
  await loadFirstTexts(locale);
}
