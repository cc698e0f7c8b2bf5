import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Sur cet appareil',
  cacheDesc: 'Les apps ouvertes récemment et les créations masquées',
  recents: (count) =>
    count === 1 ? '1 app ouverte récemment' : `${count} apps ouvertes récemment`,
  hides: (count) => (count === 1 ? '1 création masquée' : `${count} créations masquées`),
  nothing: 'Rien à effacer',
  working: 'Effacement…',
  cacheConfirm:
    'Les apps ouvertes récemment sont oubliées, et les créations masquées reviennent dans « Découvrir ».',
  cleared: (list) => `Effacé : ${list}`,
  returning: (list) => `De retour au prochain démarrage : ${list}`,
  terms: 'Effacer les recherches récentes',
  termsDesc: 'Ce que vous avez cherché dans vos listes',
  termsConfirm:
    'Vos listes oublient ce que vous avez cherché. L’historique de la recherche générale reste.',
  again: 'Effacer à nouveau',
  traces: 'Effacer les « J’aime » et marques de lecture',
  tracesDesc: '« J’aime » et abonnements dans « Merveilles », et les alertes déjà lues',
  tracesConfirm:
    'Vos « J’aime » et abonnements dans « Merveilles » disparaissent, et des alertes peuvent redevenir non lues.',
  receipts: 'Effacer les numéros et références',
  receiptsDesc: 'Ce que vous indiquez pour une question sur un achat ou un avis',
  receiptsConfirm: 'Vous ne pourrez plus les indiquer pour une question sur un achat ou un avis.',
  resetScope: (count) => (count === 1 ? '1 paramètre modifié' : `${count} paramètres modifiés`),
  resetNothing: 'Tout est par défaut',
  resetWorking: 'Réinitialisation…',
  resetConfirm: 'Votre compte et vos créations restent tels quels.',
  resetList: (list) => `Retour aux valeurs par défaut : ${list}`,
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Recherches effacées : ${cleared}. De retour au prochain démarrage : ${returning}.`
      : `Effacé pour l’instant. Recherches de retour au prochain démarrage : ${returning}.`,
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Recherches effacées : ${cleared}. Restantes : ${left}. Effacez à nouveau.`
      : `Recherches restantes : ${left}. Effacez à nouveau.`,
};
