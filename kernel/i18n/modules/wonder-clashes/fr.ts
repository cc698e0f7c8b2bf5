/*
 * Carries the French wording of six debates, each pairing a question with two rival answers, and
 * depends on the English definition for its type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Hublot ou couloir\u00a0?',
    a: 'Voler sans regarder les nuages, à quoi bon\u00a0?',
    b: 'La liberté, c’est de n’enjamber personne.',
  },
  story: {
    question: 'Le livre ou le film\u00a0?',
    a: 'Dans ma tête, les acteurs sont toujours parfaits.',
    b: 'Deux heures, du pop-corn, et on pleure ensemble.',
  },
  hours: {
    question: 'Lève-tôt ou couche-tard\u00a0?',
    a: 'Les meilleures idées viennent quand tout dort.',
    b: 'Le monde ne se tait qu’après minuit.',
  },
  journey: {
    question: 'Visiter le passé ou le futur\u00a0?',
    a: 'J’aimerais entendre rire ma grand-mère à vingt ans.',
    b: 'Je veux savoir comment tout cela finit.',
  },
  boss: {
    question: 'Les chats feraient-ils de bons chefs\u00a0?',
    a: 'Objectifs clairs, longues pauses, aucun bavardage.',
    b: 'Ils feraient tomber chaque plan de la table.',
  },
  trip: {
    question: 'Préparer le voyage ou partir\u00a0?',
    a: 'La moitié du plaisir, c’est d’attendre.',
    b: 'Les plus beaux endroits ne sont sur aucune liste.',
  },
};
