import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Hublot ou couloir ?',
    a: 'Voler sans regarder les nuages, à quoi bon ?',
    b: 'La liberté, c’est de n’enjamber personne.',
  },
  story: {
    question: 'Le livre ou le film ?',
    a: 'Dans ma tête, les acteurs sont toujours parfaits.',
    b: 'Deux heures, du pop-corn, et on pleure ensemble.',
  },
  hours: {
    question: 'Lève-tôt ou couche-tard ?',
    a: 'Les meilleures idées viennent quand tout dort.',
    b: 'Le monde ne se tait qu’après minuit.',
  },
  journey: {
    question: 'Visiter le passé ou le futur ?',
    a: 'J’aimerais entendre rire ma grand-mère à vingt ans.',
    b: 'Je veux savoir comment tout cela finit.',
  },
  boss: {
    question: 'Les chats feraient-ils de bons chefs ?',
    a: 'Objectifs clairs, longues pauses, aucun bavardage.',
    b: 'Ils feraient tomber chaque plan de la table.',
  },
  trip: {
    question: 'Préparer le voyage ou partir ?',
    a: 'La moitié du plaisir, c’est d’attendre.',
    b: 'Les plus beaux endroits ne sont sur aucune liste.',
  },
};
