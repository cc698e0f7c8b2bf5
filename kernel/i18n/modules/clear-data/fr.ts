/*
 * French wording for clearing local data and resetting settings, addressed to the user as «vous».
 * Entries that depend on a count or a list are functions, and the rest are constants. The shape
 * and the parameter types are taken from the English texts through a type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Sur cet appareil',
  cacheDesc: 'Les apps ouvertes récemment et les créations masquées',
  recents: (count) =>
    count === 1 ? '1 app ouverte récemment' : `${count} apps ouvertes récemment`,
  // The noun and the participle agree with the count, so 1 has its own text and 4 gives «4
  // créations masquées».
  hides: (count) => (count === 1 ? '1 création masquée' : `${count} créations masquées`),
  nothing: 'Rien à effacer',
  working: 'Effacement…',
  cacheConfirm:
    'Les apps ouvertes récemment sont oubliées, et les créations masquées reviennent dans «\u00a0Découvrir\u00a0».',
  cleared: (list) => `Effacé\u00a0: ${list}`,
  returning: (list) => `De retour au prochain démarrage\u00a0: ${list}`,
  terms: 'Effacer les recherches récentes',
  termsDesc: 'Ce que vous avez cherché dans vos listes',
  termsConfirm:
    'Vos listes oublient ce que vous avez cherché. L’historique de la recherche générale reste.',
  again: 'Effacer à nouveau',
  traces: 'Effacer les «\u00a0J’aime\u00a0» et marques de lecture',
  tracesDesc:
    '«\u00a0J’aime\u00a0» et créateurs suivis dans «\u00a0Merveilles\u00a0», et notifications déjà lues',
  tracesConfirm:
    'Vos «\u00a0J’aime\u00a0» et vos créateurs suivis dans «\u00a0Merveilles\u00a0» sont effacés, et des notifications peuvent redevenir non lues.',
  receipts: 'Effacer les numéros et références',
  receiptsDesc: 'Ce que vous indiquez pour une question sur un achat ou un avis',
  receiptsConfirm: 'Vous ne pourrez plus les indiquer pour une question sur un achat ou un avis.',
  resetScope: (count) => (count === 1 ? '1 paramètre modifié' : `${count} paramètres modifiés`),
  resetNothing: 'Tout est par défaut',
  resetWorking: 'Réinitialisation…',
  resetConfirm: 'Votre compte et vos créations restent tels quels.',
  resetList: (list) => `Retour aux valeurs par défaut\u00a0: ${list}`,
  // Numbers follow a label and a colon, so one wording serves 1 and 12 alike. When cleared is 0
  // the first count is dropped: (0, 2) speaks only of the 2 returning searches.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Recherches effacées\u00a0: ${cleared}. De retour au prochain démarrage\u00a0: ${returning}.`
      : `Effacé pour l’instant. Recherches de retour au prochain démarrage\u00a0: ${returning}.`,
  // The same test on cleared hides a zero: (0, 3) starts directly with the 3 remaining.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Recherches effacées\u00a0: ${cleared}. Restantes\u00a0: ${left}. Effacez à nouveau.`
      : `Recherches restantes\u00a0: ${left}. Effacez à nouveau.`,
};
