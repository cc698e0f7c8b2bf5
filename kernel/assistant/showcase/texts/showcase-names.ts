/*
 * Looks up the names of showcase apps and fields, and the evolution texts, in the assistant's
 * texts for a locale, or for the active one if none is given.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';

/**
 * Taken from the English texts, so their keys decide which names the compiler accepts.
 */
type Texts = typeof ASSISTANT_TEXTS.english.showcase;

export type ShowcaseDomain = keyof Texts['domains'];

export function resolveShowcaseAppName(
  key: keyof Texts['apps'],
  locale: string = activeLocale(),
): string {
  return textsIn(locale, ASSISTANT_TEXTS).showcase.apps[key];
}

export function resolveShowcaseDomainName(
  key: ShowcaseDomain,
  locale: string = activeLocale(),
): string {
  return textsIn(locale, ASSISTANT_TEXTS).showcase.domains[key];
}

export function resolveShowcaseEvolutionTexts(locale: string = activeLocale()): Texts['evolution'] {
  return textsIn(locale, ASSISTANT_TEXTS).showcase.evolution;
}
