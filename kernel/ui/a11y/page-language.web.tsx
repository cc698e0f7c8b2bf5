import { useEffect } from 'react';
import { useLocale } from '@/kernel/i18n/locale-hooks';

/** Mounted once, at the root: by it a browser chooses the voice that reads the page, and the shape of Chinese letters. */
export function PageLanguage() {
  const locale = useLocale();
  useEffect(() => {
    document.documentElement.lang = locale;
  }, [locale]);
  return null;
}
