/*
 * Contains the Norwegian wording of six debates, each with one line for either side. Its shape
 * comes from the English definition through type-only imports.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Rewording a question must not reverse its options, since a answers for the first and b for the
 * second: in seat, the clouds belong to the window and the freedom from climbing over strangers to
 * the aisle.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Vindusplass eller midtgang?',
    a: 'Å fly uten å se på skyene er bare å sitte.',
    b: 'Frihet er å aldri klatre over en fremmed.',
  },
  story: {
    question: 'Boken eller filmen?',
    a: 'I hodet mitt er rollelisten alltid perfekt.',
    b: 'To timer, popkorn, og alle gråter sammen.',
  },
  hours: {
    question: 'Morgenfugl eller nattugle?',
    a: 'De beste ideene kommer før noen har våknet.',
    b: 'Verden blir ikke stille før etter midnatt.',
  },
  journey: {
    question: 'Besøke fortiden eller fremtiden?',
    a: 'Jeg vil høre bestemor le da hun var tjue.',
    b: 'Jeg vil vite hvordan det hele ender.',
  },
  boss: {
    question: 'Ville katter vært gode sjefer?',
    a: 'Klare mål, lange pauser, ingen småprat.',
    b: 'De ville dyttet hver plan ned fra bordet.',
  },
  trip: {
    question: 'Planlegge turen eller bare dra?',
    a: 'Halve gleden er å glede seg.',
    b: 'De beste stedene står aldri på listen.',
  },
};
