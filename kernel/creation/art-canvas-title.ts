import { activeLocale } from '@/kernel/i18n/active-locale';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsIn } from '@/kernel/i18n/texts';

/** A neutral title for the sample picture: its own title names a person who does not exist. */
export function resolveArtCanvasTitle(locale: string = activeLocale()): string {
  return textsIn(locale, CREATION_TEXTS).canvas.title;
}
