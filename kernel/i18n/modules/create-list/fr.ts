/*
 * French wording for the list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * Apostrophes are the curly ’, which needs no escaping in single-quoted strings.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Vos créations ne sont pas encore chargées',
  unreadBody:
    'Elles sont toujours là, elles n’ont juste pas pu être récupérées cette fois. Réessayez.',
  unreadAction: 'Recharger',
  unstarFailed: 'L’étoile n’a pas pu être retirée. Réessayez',
  unstarUndo: 'Annuler',
  unstarRestored: 'De retour à sa place',
  unstarRestoreFailed: 'Impossible de la remettre. Réessayez',
  rowRetry: 'Refaire',
  rowRetrying: 'Mise en file',
  listMore: 'Afficher {count} de plus',
  listFold: 'Réduire',
};
