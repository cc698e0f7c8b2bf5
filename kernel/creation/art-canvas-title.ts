import { activeLocale } from '@/kernel/i18n/active-locale';
import { ART_CANVAS_TEXTS } from '@/kernel/i18n/modules/art-canvas/en';
import { textsIn } from '@/kernel/i18n/texts';

/** For the sample work whose own title names a person who does not exist. */
export function resolveArtCanvasTitle(locale: string = activeLocale()): string {
  return textsIn(locale, ART_CANVAS_TEXTS).title;
}
