import type { Locale } from 'expo-localization';

/** By hand: the library formats numbers in each language to tell their signs, which holds up the first screen. */
export function firstDeviceLocale(): Partial<Locale> | null {
  try {
    const languageTag = navigator.languages[0] ?? navigator.language;
    const { language, script = null, region = null } = new Intl.Locale(languageTag);
    return {
      languageTag,
      languageCode: language,
      languageScriptCode: script,
      regionCode: region,
    };
  } catch {
    return null;
  }
}
