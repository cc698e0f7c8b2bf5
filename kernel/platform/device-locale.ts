import { getLocales, type Locale } from 'expo-localization';

/** The person's first language; null when the device doesn't tell. */
export function firstDeviceLocale(): Partial<Locale> | null {
  try {
    return getLocales()[0] ?? null;
  } catch {
    return null;
  }
}
