import { activeLocale } from '@/kernel/i18n/active-locale';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsIn } from '@/kernel/i18n/texts';

/** A neutral title for the sample picture: its own title names a person who does not exist. */
export function resolveArtCanvasTitle(locale: string = activeLocale()): string {
  return textsIn(locale, HOME_TEXTS).canvasTitle;
}
