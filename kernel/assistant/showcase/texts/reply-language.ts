import { activeLocale } from '@/kernel/i18n/active-locale';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';

/** The long replies are written in these languages alone; everybody else reads English. */
export interface ReplyTexts<T> {
  en: T;
  zh: T;
  'zh-Hant': T;
}

export function inReplyLanguage<T>(texts: ReplyTexts<T>, locale: string = activeLocale()): T {
  const code = normalizeSupportedLocale(locale);
  return code === 'zh' || code === 'zh-Hant' ? texts[code] : texts.en;
}
