import { getLocales, type Locale } from 'expo-localization';

/** The person's first language; null when the device doesn't tell. */
export function firstDeviceLocale(): Partial<Locale> | null {
  try {
    const first = getLocales()[0];
    if (!first) return null;
    // Up to Android 14 Indonesian goes by the code that it had until 1989.
    return first.languageCode === 'in' ? { ...first, languageCode: 'id' } : first;
  } catch {
    return null;
  }
}
