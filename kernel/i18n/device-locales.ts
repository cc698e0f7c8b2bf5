import { firstDeviceLocale } from '@/kernel/platform/device-locale';
import { DEFAULT_LOCALE, type LocaleCode, SUPPORTED_LOCALES } from './locale';

/** Read afresh at each call: the device's language may change while the app lives. */
export function detectLocale(): LocaleCode {
  const device = firstDeviceLocale();
  const language = device?.languageCode?.toLowerCase() ?? '';
  const script = device?.languageScriptCode?.toLowerCase();
  const tag = device?.languageTag?.toLowerCase() ?? '';
  if (script === 'hant' || /zh-(hant|tw|hk|mo)/.test(tag)) return 'zh-Hant';
  if (language.startsWith('zh')) return 'zh';
  if (language === 'nb' || language === 'nn') return 'no';
  return SUPPORTED_LOCALES.find((code) => code === language) ?? DEFAULT_LOCALE;
}

/** The language to show for a stored choice, which is "system" or one of our codes. */
export function resolveLocaleChoice(choice: 'system' | LocaleCode | null | undefined): LocaleCode {
  return choice === 'system' || choice == null ? detectLocale() : choice;
}
