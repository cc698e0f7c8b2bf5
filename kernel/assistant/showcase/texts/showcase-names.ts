import { activeLocale } from '@/kernel/i18n/active-locale';
import { SHOWCASE_TEXTS } from '@/kernel/i18n/modules/showcase/en';
import { textsIn } from '@/kernel/i18n/texts';

type Texts = typeof SHOWCASE_TEXTS.english;

export type ShowcaseDomain = keyof Texts['domains'];

export function resolveShowcaseAppName(
  key: keyof Texts['apps'],
  locale: string = activeLocale(),
): string {
  return textsIn(locale, SHOWCASE_TEXTS).apps[key];
}

export function resolveShowcaseDomainName(
  key: ShowcaseDomain,
  locale: string = activeLocale(),
): string {
  return textsIn(locale, SHOWCASE_TEXTS).domains[key];
}

export function resolveShowcaseEvolutionTexts(locale: string = activeLocale()): Texts['evolution'] {
  return textsIn(locale, SHOWCASE_TEXTS).evolution;
}
